import { type PropsWithChildren, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../../core/accounts/admin';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { oldTransfers } from '../../../../core/graphql/balances';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { AccordionV2 } from '../../../../design/widgets/basics/AccordionV2';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { RecentActivityFragment, RecentActivityQuery } from '../../../../graphql/generated/operations';
import { useInert } from '../../../../platform/inert';
import { RecentActivityRow } from './RecentActivityRow';
import { useNavToActivity } from './useNavToActivity';
import { useRecentTransferActivity } from './useRecentTransferActivity';

type HeaderProps = PropsWithChildren<{ header?: NonNullable<RecentActivityQuery['recentActivity']>['header'] }>;

const SectionHeader = ({ header, children }: HeaderProps) => (
  <Row style={styles.header}>
    {header?.icon && <SduiIcon icon={header.icon} width={24} height={24} />}
    <VelorText.BodyOne style={styles.headerText}>{header?.text}</VelorText.BodyOne>
    {children}
  </Row>
);

const ViewAll = ({ accountId, length }: { accountId: string; length: number }) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const open = () => {
    void trackEvent('clicked-recent-activity-view-all', { accountId, length });
    dispatch(admin.gotoTransactions());
  };
  return (
    <PressableOpacityV2 onPress={open} style={styles.viewAll}>
      <VelorText.Button>View All</VelorText.Button>
      <VelorIcon.ArrowForward width={20} height={20} colorSetting="accent.core" />
    </PressableOpacityV2>
  );
};

type RowsProps = HeaderProps & { accountId: string; rows: RecentActivityFragment[] };

const OnlyRow = ({ accountId, row, header }: Omit<RowsProps, 'rows'> & { row: RecentActivityFragment }) => {
  const open = useNavToActivity(accountId, 'recent-activity');
  return (
    <PressableOpacityV2 onPress={() => open(row)} style={styles.inset}>
      <SectionHeader header={header}>
        <VelorText.Button>View</VelorText.Button>
      </SectionHeader>
    </PressableOpacityV2>
  );
};

const AllRows = ({ accountId, rows, header }: RowsProps) => {
  const trackEvent = useTrackEvent();
  const { length } = rows;
  const Header = useCallback(() => <SectionHeader header={header} />, [header]);
  const trackExpanded = (isExpanded: boolean) => {
    if (isExpanded) void trackEvent('clicked-recent-activity-accordion', { accountId, length });
  };
  return (
    <AccordionV2 Header={Header} headerHorizontalPadding={16} onExpanded={trackExpanded}>
      <View style={styles.inset}>
        {rows.map((row) => (
          <View key={`${row.rowType}:${row.rowId}`}>
            <Divider />
            <RecentActivityRow accountId={accountId} item={row} />
          </View>
        ))}
        <Divider />
        <ViewAll accountId={accountId} length={length} />
      </View>
    </AccordionV2>
  );
};

/** Latest transfers of an account, or of one of its strategies. */
export const RecentActivitySection = ({ accountId, strategyKey }: { accountId: string; strategyKey?: string }) => {
  const { shouldShow, rows, header } = useRecentTransferActivity({ accountId, strategyKey });
  const isOld = oldTransfers.useIsHidden();
  const inert = useInert(isOld);
  if (!shouldShow) return null;
  const [first, second] = rows;
  return (
    // Keeps its room, so that nothing below moves under the finger.
    <BorderedBox {...inert} style={isOld && styles.hidden}>
      {first && !second ? (
        <OnlyRow accountId={accountId} row={first} header={header} />
      ) : (
        <AllRows accountId={accountId} rows={rows} header={header} />
      )}
    </BorderedBox>
  );
};

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  inset: { paddingHorizontal: 16 },
  header: { minHeight: 54, paddingVertical: 8, gap: 12 },
  headerText: { flex: 1 },
  viewAll: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
