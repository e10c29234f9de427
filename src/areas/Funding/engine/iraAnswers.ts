import { admin } from '../../../core/accounts/admin';
import { IRAAccountTypes } from '../../../core/accounts/constants';
import { getThisYear } from '../../../core/format/newYorkDay';
import type { StoreState } from '../../../core/store/types';
import type { IraFundingType } from '../../../graphql/generated/schema';
import type { FundingIraState, FundingV3State } from '../shared/fundingState';

/** Names of the funding types in requests for a recommendation. */
export const iraFundingTypes = { cash: 'Cash', new: 'New', rollover: 'Rollover' } satisfies Record<
  string,
  IraFundingType
>;

const NO_ANSWERS: FundingIraState = {};

export const isIraType = (accountType?: string | null) => IRAAccountTypes.some((type) => type === accountType);

/**
 * Initial answers for an IRA: money counts for this year until last year is chosen. Recurring deposits come from a bank
 * and are always contributions, so their flow doesn't ask for the type.
 */
export const getFirstIraAnswers = (accountType: string | null | undefined, { flow }: Pick<FundingV3State, 'flow'>) => {
  if (!isIraType(accountType)) return {};
  const ira: FundingIraState = { contributionYear: getThisYear(), ...(flow?.forceRecurring && { fundingType: 'new' }) };
  return { ira };
};

/**
 * The answers about the IRA. They stay in the state when another account is chosen, but don't count for an account that
 * is no IRA.
 */
export const getIraAnswers = ({ accountId, ira = NO_ANSWERS }: FundingV3State, store: StoreState) => {
  const account = admin.getAccount(accountId, store);
  return account && !isIraType(account.accountType) ? NO_ANSWERS : ira;
};
