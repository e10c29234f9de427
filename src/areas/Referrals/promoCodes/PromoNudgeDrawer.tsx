import { StyleSheet, View } from 'react-native';

import { contentUrl } from '../../../core/config/config';
import { ENABLE_PROMO_NUDGE_DRAWER } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useDispatch } from '../../../core/store/hooks';
import { useUserState } from '../../../core/user/selectors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { RemoteSvg } from '../../../design/server/RemoteSvg';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { Pill } from '../shared/Pill';
import { usePromoClaimForUser } from '../shared/promoClaim';
import { ViewTermsLink } from '../shared/ViewTermsLink';
import { usePromoDrawer } from './usePromoDrawer';

const HEADER_IMAGE_URI = `${contentUrl}/images/promos/v1/promos_graphic.svg`;

/** Invites users who have linked a promo code to make their first deposit. */
export const PromoNudgeDrawer = ({ onExit }: { onExit: () => void }) => {
  const dispatch = useDispatch();
  const { isLoading, promoClaim } = usePromoClaimForUser();
  const isOn = useFeatureFlag(ENABLE_PROMO_NUDGE_DRAWER, false);
  const isClient = useUserState() === 'client';
  const isDue = isOn && !isClient && promoClaim !== null;
  const { isOpen, close } = usePromoDrawer('promo_nudge_drawer', { isLoading, isDue, onExit });
  const startInvesting = () => {
    close();
    void dispatch(openFundingFlow('default-funding-flow'));
  };
  if (!isDue) return null;
  const { title, subtitle } = promoClaim.promoNudgeCopy;
  return (
    <Drawer show={isOpen} onDismiss={close} closeButtonType="X" label={title}>
      <View style={styles.header}>
        <RemoteSvg uri={HEADER_IMAGE_URI} width={150} height={118} />
        <Pill text="First Deposit Promo" />
      </View>
      <Spacer.V spacing={4} />
      <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne centered>
        {subtitle} <ViewTermsLink />.
      </VelorText.BodyOne>
      <Spacer.V spacing={8} />
      <Buttons.Primary active text="Start Investing" onPress={startInvesting} />
    </Drawer>
  );
};

const styles = StyleSheet.create({ header: { alignItems: 'center', gap: 16 } });
