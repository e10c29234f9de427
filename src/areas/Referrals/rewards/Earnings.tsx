import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { numberFormat } from '../../../core/format/numberFormat';
import { readDate } from '../../../core/format/readDate';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { gotoClaimStep } from '../shared/claim';
import { getReferrals, useRewardInfo } from '../shared/referrals';
import type { ReferralsRecord } from '../shared/referralsState';
import { yieldboxShareMessage } from '../shared/shareTexts';
import { shareVelor, ShareVelorEntryPoints } from '../shared/sharing';
import { useFreshReferrals } from './useFreshReferrals';

type Waiver = NonNullable<NonNullable<ReferralsRecord['fees']>['offset']>;

const DAY = 24 * 3600 * 1000;

/** Whole days that are left. */
const daysUntil = (moment: string) => Math.trunc((readDate(moment).getTime() - Date.now()) / DAY);

type WaiverDrawerProps = { waiver: Waiver; days: number; show: boolean; onDismiss: () => void };

const WaiverDrawer = ({ waiver: { header, infoText }, days, show, onDismiss }: WaiverDrawerProps) => {
  const dispatch = useDispatch();
  const cantClaimInfo = useRewardInfo()?.cantClaimInfo;
  return (
    <Drawer show={show} onDismiss={onDismiss} label={header}>
      <VelorText.Heading2>{header}</VelorText.Heading2>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne color="text.secondary">{infoText}</VelorText.BodyOne>
      <Spacer.V spacing={8} />
      {cantClaimInfo && days <= 0 && (
        <>
          <Buttons.Primary
            active
            text={cantClaimInfo.button?.text || 'Continue'}
            onPress={() => dispatch(gotoClaimStep())}
          />
          <Spacer.V spacing={3} />
        </>
      )}
      <Buttons.Alternate text="Close" onPress={onDismiss} />
    </Drawer>
  );
};

const WaivedFees = ({ days, learnMore }: { days: number; learnMore: () => void }) => (
  <View style={styles.waived}>
    <View style={styles.left}>
      <VelorText.BodyOne>Waived Fees</VelorText.BodyOne>
      <Buttons.Link text="Learn More" onPress={learnMore} />
    </View>
    <View style={styles.right}>
      <VelorText.BodyOne color="states.success">Active</VelorText.BodyOne>
      <VelorText.Caption>{`${days} days remaining`}</VelorText.Caption>
    </View>
  </View>
);

/** Rewards and waived fees that the user has earned with referrals. */
export const Earnings = () => {
  const dispatch = useDispatch();
  const { isOpen, toggle } = Drawer.useToggle();
  useFreshReferrals();
  const record = useSelector(getReferrals);
  const waiver = record?.fees?.offset;
  const days = waiver ? daysUntil(waiver.validUntil) : 0;
  const invite = () =>
    void logFailure(
      dispatch(shareVelor({ entryPoint: ShareVelorEntryPoints.EARNINGS, messageBody: yieldboxShareMessage })),
    );
  const body = (
    <>
      <List>
        <ListItem.Basic
          left="Total rewarded"
          right={record ? numberFormat.formatAsDollars(record.referral?.accumulatedPayoutAmount ?? 0) : '$---.--'}
        />
        {days > 0 && <WaivedFees days={days} learnMore={toggle} />}
        <ListItem.Text title="Invite a friend" onPress={invite} />
      </List>
      {waiver && <WaiverDrawer waiver={waiver} days={days} show={isOpen} onDismiss={toggle} />}
    </>
  );
  return (
    <FullStoryView name="reward-settings-referral-earnings" trackRendered fillParent>
      <SimplePage title="Referral Earnings" Body={body} />
    </FullStoryView>
  );
};

const styles = StyleSheet.create({
  waived: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', minHeight: 64 },
  left: { flexShrink: 1, gap: 4 },
  right: { alignItems: 'flex-end', gap: 4 },
});
