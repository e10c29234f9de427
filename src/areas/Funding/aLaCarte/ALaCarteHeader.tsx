import { StyleSheet, View } from 'react-native';

import { VELOR_MENU } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Animations } from '../../../design/widgets/animations/Animations';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { useConfirmOnBack, useNavigation } from '../../../navigation/hooks';
import { useInert } from '../../../platform/inert';
import { AssetBreakdownBar, useAssetBarAssets } from '../allocationPreview/AssetBreakdownBar';
import { useIsNavigating } from '../shared/NavigationProgress';
import type { StrategyAmount } from './strategyAmounts';

type LeaveDrawerProps = { show: boolean; onStay: () => void; onLeave: () => void };

const LeaveDrawer = ({ show, onStay, onLeave }: LeaveDrawerProps) => (
  <Drawer.Short show={show} onDismiss={onStay} label="Are you sure you want to exit?">
    <VelorText.Heading3>Are you sure you want to exit?</VelorText.Heading3>
    <Spacer.V spacing={4} />
    <VelorText.BodyOne color="text.secondary">
      Adjustments to your investment will not be saved if you close this page.
    </VelorText.BodyOne>
    <Spacer.V spacing={6} />
    <VDLButton variant="primary" text="Stay on Page" onPress={onStay} />
    <Spacer.V spacing={2} />
    <VDLButton variant="tertiary" text="Leave and Discard Changes" onPress={onLeave} />
  </Drawer.Short>
);

const Clear = ({ isShown, onPress }: { isShown: boolean; onPress: () => void }) => (
  <View {...useInert(!isShown)}>
    <Animations.Fade animate={isShown}>
      <VelorText.Button onPress={onPress} hitSlop={16}>
        Clear
      </VelorText.Button>
    </Animations.Fade>
  </View>
);

const Breakdown = ({ amounts }: { amounts: StrategyAmount[] }) => {
  const assets = useAssetBarAssets(amounts);
  return (
    <Animations.CrossFade.DynamicHeights
      animate={assets.length > 1}
      FinalView={
        <VelorPadded horizontalOnly useFlex={false}>
          <Spacer.V spacing={2} />
          <AssetBreakdownBar assets={assets} />
          <Spacer.V spacing={4} />
        </VelorPadded>
      }
    />
  );
};

type HeaderProps = {
  amounts: StrategyAmount[];
  hasChanged: boolean;
  clearAmounts: () => void;
  discardChanges: () => void;
};

export const ALaCarteHeader = ({ amounts, hasChanged, clearAmounts, discardChanges }: HeaderProps) => {
  const navigation = useNavigation();
  const hasMenu = useFeatureFlag(VELOR_MENU, false);
  const { isOpen, toggle } = useToggle();
  useConfirmOnBack(hasChanged, toggle);
  const isNavigating = useIsNavigating();
  const leave = () => {
    toggle();
    discardChanges();
    navigation.goBack();
  };
  return (
    <View style={[styles.header, { borderColor: useColor('surface.divider') }]}>
      <View style={styles.row}>
        <View style={[StyleSheet.absoluteFill, styles.title]}>
          <VelorText.SubtitleOne role="heading">Your Investment</VelorText.SubtitleOne>
        </View>
        <BackButton onPress={hasChanged ? toggle : navigation.goBack} />
        <Clear isShown={amounts.length > 0 && !isNavigating} onPress={clearAmounts} />
      </View>
      {!hasMenu && <Breakdown amounts={amounts} />}
      <LeaveDrawer show={isOpen} onStay={toggle} onLeave={leave} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1 },
  row: {
    height: 44,
    paddingHorizontal: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  title: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
