import { useEffect } from 'react';

import { admin } from '../../../../core/accounts/admin';
import { trackEvent } from '../../../../core/analytics/facade';
import { AUTOMATED_ACATS_TRANSFERS } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { useRetirementRolloverActivityQuery } from '../../../../graphql/generated/operations';
import { Defined } from '../../../../utils/filters';

const ARRIVED = 'FUNDS_AVAILABLE';

/** Latest rollovers of the account, if the investor may see them. */
export const useRecentRetirementActivity = ({ accountId }: { accountId: string }) => {
  const dispatch = useDispatch();
  const isEnabled = useFeatureFlag(AUTOMATED_ACATS_TRANSFERS, false);
  const { data } = useRetirementRolloverActivityQuery({
    variables: { accountId },
    fetchPolicy: 'cache-and-network',
    skip: !accountId,
    // Investing the money that has arrived needs up-to-date profiles.
    onCompleted: ({ retirementRolloverActivity: activity }) => {
      if (activity?.rows?.some((row) => row?.status === ARRIVED)) void logFailure(dispatch(admin.fetchProfiles()));
    },
  });
  useEffect(() => {
    const exposure = { flagName: AUTOMATED_ACATS_TRANSFERS, value: isEnabled };
    void dispatch(trackEvent('feature-flag-exposure-native', exposure));
  }, [dispatch, isEnabled]);

  const rows = data?.retirementRolloverActivity?.rows?.filter(Defined);
  if (!isEnabled || !rows?.length) {
    return { shouldShow: false as const, rows: null };
  }
  return { shouldShow: true as const, rows };
};

/** True while it is unknown how many rollovers the account's page shows. */
export const useIsRolloverMissing = (accountId: string) => {
  const isEnabled = useFeatureFlag(AUTOMATED_ACATS_TRANSFERS, false);
  const { data, loading } = useRetirementRolloverActivityQuery({
    variables: { accountId },
    skip: !accountId || !isEnabled,
  });
  return loading && !data;
};
