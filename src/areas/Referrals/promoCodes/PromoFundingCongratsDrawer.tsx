import { goToPromoCode } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useShouldDisplayPromoFundingCongrats } from '../shared/useShouldDisplayPromoFundingCongrats';
import { ViewTermsLink } from '../shared/ViewTermsLink';
import { usePromoDrawer } from './usePromoDrawer';

/** Shown after the first deposit of a user with a promotion. */
export const PromoFundingCongratsDrawer = ({ onExit }: { onExit: () => void }) => {
  const dispatch = useDispatch();
  const {
    loading: isLoading,
    promoClaim,
    shouldInitiallyDisplayPromoFundingCongrats: isDue,
  } = useShouldDisplayPromoFundingCongrats();
  const { isOpen, close } = usePromoDrawer('promo_funding_congrats_drawer', { isLoading, isDue, onExit });
  const viewRewards = () => {
    close();
    dispatch(goToPromoCode());
  };
  if (!isDue) return null;
  const { header, title, subtitle } = promoClaim!.fundingCongratsCopy;
  return (
    <Drawer show={isOpen} onDismiss={close} closeButtonType="X" label={title}>
      <VelorText.Heading1 centered>{header}</VelorText.Heading1>
      <Spacer.V spacing={2} />
      <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne centered color="text.secondary">
        {subtitle} <ViewTermsLink />.
      </VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <Buttons.Primary active text="View rewards" onPress={viewRewards} />
      <Spacer.V spacing={2} />
      <Buttons.Text text="Close" textColor="text.primary" paddingVertical={16} onPress={close} />
    </Drawer>
  );
};
