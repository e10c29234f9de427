/*
 * Draws one invited friend: placeholder picture, name, date and the state of the reward. The
 * reward alone decides what stands at the right, either a prompt to remind the friend or the label
 * that the service sent.
 */
import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { dateFormat } from '../../../../core/format/dateFormat';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { ReferralsQuery } from '../../../../graphql/generated/operations';
import { isReferralClaimed } from '../../shared/referrals';
import { shareReferralReminder } from '../../shared/sharing';
import { Avatar } from './Avatar';

/**
 * Strips null from each level of the query's result, so the type follows the generated query.
 */
type Lists = NonNullable<NonNullable<NonNullable<ReferralsQuery['user']>['rewardInfo']>['referrals']>;

/**
 * Taken from the pending list but used for redeemed referrals too, so the query has to select
 * matching fields for both.
 */
export type Referral = NonNullable<Lists['pending']>[number];

/**
 * No reward yet gives a "Remind" button, a claimed reward a muted label, and any other reward a
 * label in button style that can't be pressed.
 */
const Status = ({ reward }: Pick<Referral, 'reward'>) => {
  const dispatch = useDispatch();
  if (!reward) {
    // The press handler doesn't wait for the share; logFailure receives the promise together with
    // the message for a failure.
    const remind = () => void logFailure(dispatch(shareReferralReminder()), 'The reminder could not be shared');
    return (
      <VelorText.Button onPress={remind} hitSlop={12}>
        Remind
      </VelorText.Button>
    );
  }
  const status = reward.status ?? '';
  if (isReferralClaimed(status)) {
    return <VelorText.BodyTwo color="text.secondary">{reward.label}</VelorText.BodyTwo>;
  }
  // Only "unclaimed" gets the inactive colour.
  return (
    <VelorText.Button color={status === 'unclaimed' ? 'states.inactive' : 'text.primary'}>
      {reward.label}
    </VelorText.Button>
  );
};

/** An invited friend, with the status of the reward. */
export const ReferralRow = ({ referral: { user, reward } }: { referral: Referral }) => {
  const sent = dateFormat.mmyy(user?.referralInfo?.referralAcceptedAt);
  // The name and date sit inside the excluded view, which keeps a friend's details out of session
  // recordings. The status stays outside it.
  return (
    <View style={styles.row}>
      <Avatar />
      <FullStoryView exclude style={styles.texts}>
        <VelorText.BodyOne numberOfLines={2}>{user?.personalInfo?.nameInfo?.publicDisplay}</VelorText.BodyOne>
        {Boolean(sent) && <VelorText.Caption>{`Sent ${sent}`}</VelorText.Caption>}
      </FullStoryView>
      <View style={styles.status}>
        <Status reward={reward} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  texts: { flex: 1, marginHorizontal: 12, gap: 2 },
  // Keeps the status visible beside a long name.
  status: { flexShrink: 0 },
});
