import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { PromoClaim } from '../shared/promoClaim';
import { ViewTermsLink } from '../shared/ViewTermsLink';

type PromoPendingDrawerProps = { show: boolean; onDismiss: () => void; promoClaim: PromoClaim };

const PromoPendingDrawer = ({ show, onDismiss, promoClaim }: PromoPendingDrawerProps) => (
  <Drawer show={show} onDismiss={onDismiss} label="Promo Applied">
    <VelorText.SubtitleOne color="accent.core">Promo Applied</VelorText.SubtitleOne>
    <Spacer.V spacing={2} />
    <VelorText.Heading2>Your promo will be redeemed once you invest.</VelorText.Heading2>
    <Spacer.V spacing={3} />
    <VelorText.BodyOne color="text.secondary">
      {promoClaim.fundingConfirmationCopy.subtitle} <ViewTermsLink />.
    </VelorText.BodyOne>
    <Spacer.V spacing={8} />
    <Buttons.Primary active text="Got It" onPress={onDismiss} />
  </Drawer>
);

export const DisplayPromoCodeStatus = ({ claim }: { claim: PromoClaim }) => {
  const { isOpen, toggle } = Drawer.useToggle();
  const { pageText, statusLabel, formattedAmount } = claim.copy;
  return (
    <>
      <VelorText.BodyOne color="text.secondary">
        {pageText} <ViewTermsLink />.
      </VelorText.BodyOne>
      <Spacer.V spacing={6} />
      <List>
        <ListItem.Detail field="Code" value={claim.promoCode} />
        {statusLabel === 'Pending' ? (
          <ListItem.DetailWithInfo field="Status" value={statusLabel} onPressInfo={toggle} />
        ) : (
          <ListItem.Detail field="Status" value={statusLabel} />
        )}
        <ListItem.Detail field="Reward" value={formattedAmount} />
      </List>
      <PromoPendingDrawer show={isOpen} onDismiss={toggle} promoClaim={claim} />
    </>
  );
};
