import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import type { LegacyColor } from '../../../design/foundations/theme/legacyColors';
import { settings } from '../../../design/foundations/theme/legacyColors.data';
import { SduiImage } from '../../../design/server/SduiImage';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { OrderDetailRow } from '../../Activity/shared/timeline/OrderDetails';
import { isLevelfill, type RecurringTransfer } from '../shared/automaticDepositsState';
import { formatTransferDate } from './formatTransferDate';
import { RecurringAllocationInfo } from './RecurringAllocationInfo';

type Detail = NonNullable<RecurringTransfer['uiDetails']>[number];

const colorNamed = (name: string | null) => (name && Object.hasOwn(settings, name) ? (name as LegacyColor) : undefined);

const DetailRow = ({ format, ...detail }: Detail) => {
  if (!format || detail.extraInfo?.header || detail.extraInfo?.body) return <OrderDetailRow {...detail} />;
  return (
    <ListItem.DetailWithFormatting
      field={detail.label}
      value={formatTransferDate(detail.value ?? '')}
      color={colorNamed(format.color)}
      fontweight={format.fontWeight === 'bold' ? 'bold' : 'regular'}
    />
  );
};

type AllocationDrawerProps = { recurringTransferId: string; show: boolean; onDismiss: () => void };

const AllocationDrawer = ({ recurringTransferId, show, onDismiss }: AllocationDrawerProps) => {
  const trackEvent = useTrackEvent();
  const finish = () => {
    void trackEvent('tapped-cancel');
    onDismiss();
  };
  return (
    <Drawer
      show={show}
      onDismiss={onDismiss}
      label="Upcoming Investment"
      childrenPadding={0}
      styleOverride={styles.fullHeight}
      header={
        <View style={styles.done}>
          <Buttons.Text text="Done" onPress={finish} hitSlop={15} />
        </View>
      }
    >
      <RecurringAllocationInfo recurringTransferId={recurringTransferId} onAssetPressCallback={onDismiss} />
    </Drawer>
  );
};

/** Link to how the next deposit will be invested. */
const UpcomingInvestment = ({ recurringTransferId, image, uiDetails }: RecurringTransfer) => {
  const trackEvent = useTrackEvent();
  const [showAllocation, setShowAllocation] = useState(false);
  const borderColor = useColor('surface.divider');
  const nextRun = uiDetails?.find(({ label }) => label === 'Next Run')?.value?.split(',')[0] ?? '';
  const open = () => {
    void trackEvent('tapped-dynamic-recurring-investment-explainer', { currentScreen: 'RecurringInvestmentSchedule' });
    setShowAllocation(true);
  };
  return (
    <>
      <BorderedBox>
        <View style={styles.upper}>
          <SduiImage imageAsset={image} height={30} width={30} style={styles.image} />
          <Spacer.V spacing={3} />
          <VelorText.SubtitleOne>Upcoming Investment</VelorText.SubtitleOne>
          <Spacer.V spacing={1} />
          <VelorText.BodyTwo color="text.secondary">
            Get a sneak peek at the allocation breakdown for your upcoming investment on {nextRun}.
          </VelorText.BodyTwo>
        </View>
        <View style={[styles.lower, { borderColor }]}>
          <Buttons.Text text="See How It's Being Invested →" onPress={open} paddingVertical={16} />
        </View>
      </BorderedBox>
      <AllocationDrawer
        recurringTransferId={recurringTransferId}
        show={showAllocation}
        onDismiss={() => setShowAllocation(false)}
      />
      <Spacer.V spacing={8} />
    </>
  );
};

type ScheduleProps = { recurringTransfer: RecurringTransfer; status: string | null };

export const RecurringTransferSchedule = ({ recurringTransfer, status }: ScheduleProps) => (
  <>
    {recurringTransfer.isUpcoming && !isLevelfill(recurringTransfer) && status !== 'paused' && (
      <UpcomingInvestment {...recurringTransfer} />
    )}
    <VelorText.SubtitleTwo color="text.secondary">Transfer Details</VelorText.SubtitleTwo>
    <Spacer.V spacing={3} />
    <BorderedBox style={styles.panel}>
      <List useDivider={false}>
        {recurringTransfer.uiDetails?.map((detail) => (
          <DetailRow key={detail.label} {...detail} />
        ))}
      </List>
    </BorderedBox>
  </>
);

const styles = StyleSheet.create({
  fullHeight: { height: '100%' },
  done: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 20, paddingBottom: 12 },
  image: { width: 30, height: 30 },
  upper: { padding: 16 },
  lower: { borderTopWidth: 1 },
  panel: { paddingHorizontal: 16, paddingVertical: 4 },
});
