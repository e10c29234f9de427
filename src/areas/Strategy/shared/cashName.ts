/*
 * Finds the name to show for cash: the account's own name for it first, then a general one.
 */
import { ENABLE_YIELDBOX } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { useAccountQuery, useYieldboxSettingQuery } from '../../../graphql/generated/operations';
import { CASH_STRATEGY } from './strategyInfo';

type WithCapital = {
  accountCapital?: {
    strategyCapital?: { strategyKey: string; info?: { displayName?: string | null } | null }[] | null;
  } | null;
};

/**
 * Yields null if any level on the way is missing or no entry has the cash key.
 */
export const getCashNameFromAccount = (account?: WithCapital | null) =>
  account?.accountCapital?.strategyCapital?.find(({ strategyKey }) => strategyKey === CASH_STRATEGY)?.info
    ?.displayName ?? null;

export const getCashStrategyNameFallback = () => 'Cash Reserve';

/** Display name of the investor's cash. */
export const useCashStrategyName = ({ accountId }: { accountId?: string | null }) => {
  // Without an account id the query is skipped, so the empty id is never sent.
  const { data } = useAccountQuery({ variables: { accountId: accountId ?? '' }, skip: !accountId });
  const hasYieldbox = useYieldboxSettingQuery().data?.user?.settings?.yieldboxEnabled;
  const isYieldboxOn = useFeatureFlag(ENABLE_YIELDBOX, false);
  const ownName = accountId && getCashNameFromAccount(data?.account);
  // An empty name falls through like a missing one, as it does while the account loads. "Yieldbox"
  // needs both the user's setting and the flag.
  return ownName || (hasYieldbox && isYieldboxOn ? 'Yieldbox' : getCashStrategyNameFallback());
};
