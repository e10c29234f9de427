import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { generalLogger } from '../../../core/reporting/loggers';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { FragmentStrategyIcon } from '../../../design/server/StrategyIcon';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../design/widgets/basics/Divider';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { ListItem } from '../../../design/widgets/list/ListItem';
import type { ConfirmationDetails } from './useConfirmation';
import { WithdrawalDelayDrawer } from './WithdrawalDelayDrawer';

const StrategyIcon = ({ strategyKey, listed }: Pick<ConfirmationDetails, 'strategyKey' | 'listed'>) => {
  const { icon, icons } = listed?.strategy ?? {};
  const iconBackgroundColor = listed?.iconBackgroundColor;
  const isMissing = !iconBackgroundColor || !(icon || icons?.length);
  useEffect(() => {
    if (isMissing) generalLogger.error(`Cannot find ${strategyKey} icon(s)`);
  }, [isMissing, strategyKey]);
  if (isMissing) return null;
  if (icons?.length) {
    return (
      <StackedStrategyIcons
        icons={icons}
        variant="extraSmall"
        containerSize={32}
        iconBackgroundColor={iconBackgroundColor}
      />
    );
  }
  return (
    icon && (
      <FragmentStrategyIcon
        icon={icon}
        size={32}
        iconWidth={20}
        iconHeight={20}
        iconBackgroundColor={iconBackgroundColor}
      />
    )
  );
};

type WarningBannerProps = { onPress: () => void; title: string; subtitle: string };

export const WarningBanner = ({ onPress, title, subtitle }: WarningBannerProps) => (
  <PressableOpacityV2 onPress={onPress}>
    <BorderedBox style={styles.banner}>
      <VelorIcon.AlertTriangle width={24} height={24} colorSetting="icon.primary" />
      <View style={styles.bannerTexts}>
        <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
        <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
      </View>
      <VelorIcon.ChevronRight width={14} height={20} colorSetting="icon.secondary" />
    </BorderedBox>
  </PressableOpacityV2>
);

/** Rows with the amount, its source and destination, and the expected date. */
export const ConfirmLabels = (details: ConfirmationDetails) => {
  const { accountId, sourceId, amount, typedAmount, strategyLabel, amlHoldInfo } = details;
  const { isOpen, toggle } = Drawer.useToggle();
  return (
    <>
      <BorderedBox style={styles.box}>
        <View style={styles.row}>
          <VelorText.BodyOne color="text.secondary">Withdrawal Total</VelorText.BodyOne>
          <VelorText.Heading2 style={styles.value}>{numberFormat.formatAsDollars(amount)}</VelorText.Heading2>
        </View>
        <Divider verticalSpacing={4} />
        <View style={styles.strategy}>
          <StrategyIcon {...details} />
          <VelorText.SubtitleOne style={styles.name}>{strategyLabel}</VelorText.SubtitleOne>
        </View>
      </BorderedBox>
      <Spacer.V spacing={4} />
      <BorderedBox style={styles.details}>
        <ListItem.Detail field="From" value={details.accountLabel} />
        <ListItem.Detail field="To" value={details.destinationLabel} />
        {details.iraReason && <ListItem.Detail field="IRA Reason" value={details.iraReason} />}
        <ListItem.Detail field="Timing" value={details.timingLabel} />
      </BorderedBox>
      {amlHoldInfo?.inHold && (
        <>
          <Spacer.V spacing={4} />
          <WarningBanner
            title="Withdrawal Delay"
            subtitle="Regulatory requirements require us to hold your withdrawal."
            onPress={toggle}
          />
          <WithdrawalDelayDrawer
            show={isOpen}
            onDismiss={toggle}
            accountId={accountId}
            sourceId={sourceId}
            withdrawalAmount={typedAmount}
            amlHoldInfo={amlHoldInfo}
          />
        </>
      )}
      <Spacer.V spacing={6} />
    </>
  );
};

const styles = StyleSheet.create({
  box: { padding: 16 },
  details: { paddingHorizontal: 16, paddingVertical: 4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'baseline',
    columnGap: 16,
  },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  strategy: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  banner: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  bannerTexts: { flex: 1 },
});
