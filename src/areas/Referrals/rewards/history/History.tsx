/*
 * Shows the user's referrals in a pending and a redeemed list, with a shortcut to rewards that are
 * waiting. The lists come from a GraphQL query, while the store decides where the shortcut leads.
 * The body shows the lists as soon as there is data, an error if there is none, and a spinner
 * until either arrives. The questions follow both the lists and the error, so help stays in reach
 * when loading fails.
 */
import { StyleSheet } from 'react-native';

import { goto } from '../../../../core/navigation/commands';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { ErrorBody } from '../../../../design/widgets/error-pages/FullScreenError';
import { PageContainer } from '../../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../../design/widgets/page/templates';
import { useReferralsQuery } from '../../../../graphql/generated/operations';
import { getRewardInfo, useUnclaimedRewardsTotal } from '../../shared/referrals';
import { ReferralsShareButton } from '../../shared/ShareButton';
import { ShareVelorEntryPoints } from '../../shared/sharing';
import { useFreshReferrals } from '../useFreshReferrals';
import { FAQ } from './FAQ';
import { ReferralList } from './ReferralList';

/** Opens the claim page, or the page that explains why rewards can't be claimed yet. */
const PendingRewards = () => {
  const dispatch = useDispatch();
  const borderColor = useColor('surface.divider');
  // Reducing the info to a boolean means that the row renders again only when the answer flips,
  // not when the details of the obstacle change. Without reward info the answer is false, and the
  // row leads to the claim page.
  const cantClaim = useSelector((state) => Boolean(getRewardInfo(state)?.cantClaimInfo));
  const open = () => dispatch(goto(cantClaim ? 'ReferralCantClaim' : 'ReferralClaim'));
  return (
    <>
      <PressableOpacityV2 onPress={open} style={[styles.pending, { borderColor }]}>
        <VelorIcon.PendingTransaction width={20} height={20} colorSetting="icon.secondary" />
        <VelorText.BodyOne style={styles.fill}>Pending Rewards</VelorText.BodyOne>
        <VelorText.Button>View</VelorText.Button>
      </PressableOpacityV2>
      <Spacer.V spacing={6} />
    </>
  );
};

/** Pending and redeemed referrals of the user. */
export const History = () => {
  // Cached referrals appear at once while a request still goes out, so returning to the page
  // doesn't have to start with a spinner.
  const { data, error, refetch } = useReferralsQuery({ fetchPolicy: 'cache-and-network' });
  // The empty object is needed because destructuring null or undefined throws. If data arrives
  // without reward info, both lists stay undefined and the headings read "Pending (0)" and
  // "Redeemed (0)".
  const { pending, completed } = data?.user?.rewardInfo?.referrals ?? {};
  // Independent of the query's data below, so the shortcut can show while the lists are loading or
  // have failed.
  const unclaimed = useUnclaimedRewardsTotal();
  useFreshReferrals();
  // The footer needs at least one redeemed referral. Without one, the empty redeemed list offers
  // its own share button, so the two never appear together.
  return (
    <PageContainer name="referrals-v2-details">
      <Templates.Basic>
        <TemplateElements.Header appBarTitle="Referral History" />
        <TemplateElements.Body>
          <Spacer.V spacing={2} />
          {unclaimed > 0 && <PendingRewards />}
          {data ? (
            <>
              <ReferralList
                title={`Pending (${pending?.length ?? 0})`}
                emptyMsg="Your pending referrals will appear here when an invited friend creates their account."
                referrals={pending ?? []}
              />
              <Spacer.V spacing={8} />
              <ReferralList
                title={`Redeemed (${completed?.length ?? 0})`}
                emptyMsg="Once your referrals sign up and invest, you can find their names here."
                referrals={completed ?? []}
                showShareButtonWhenEmpty
              />
              <Spacer.V spacing={8} />
              <FAQ />
            </>
          ) : error ? (
            <>
              <ErrorBody error={error} refetch={refetch} />
              <Spacer.V spacing={8} />
              <FAQ />
            </>
          ) : (
            <Spinner height={240} />
          )}
        </TemplateElements.Body>
        {Boolean(completed?.length) && (
          <TemplateElements.Footer variant="bordered" flex={0}>
            <ReferralsShareButton text="Share and Earn More" entryPoint={ShareVelorEntryPoints.SUMMARY} />
          </TemplateElements.Footer>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

/**
 * The label takes up the free width, which pushes "View" to the right edge.
 */
const styles = StyleSheet.create({
  pending: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderWidth: 1, borderRadius: 4 },
  fill: { flex: 1 },
});
