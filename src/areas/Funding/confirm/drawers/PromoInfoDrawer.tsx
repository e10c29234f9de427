import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import type { PromoClaim } from '../../../Referrals/shared/promoClaim';
import { ViewTermsLink } from '../../../Referrals/shared/ViewTermsLink';

type PromoInfoDrawerProps = { show: boolean; onDismiss: () => void; promoClaim: PromoClaim };

export const PromoInfoDrawer = ({ show, onDismiss, promoClaim }: PromoInfoDrawerProps) => (
  <Drawer show={show} onDismiss={onDismiss} title={`Offer ${promoClaim.promoCode} is applied`}>
    <VelorText.BodyOne color="text.secondary">
      {`${promoClaim.fundingConfirmationCopy.subtitle} `}
      <ViewTermsLink />.
    </VelorText.BodyOne>
    <Spacer.V spacing={8} />
    <VDLButton variant="primary" text="Got It" onPress={onDismiss} />
  </Drawer>
);
