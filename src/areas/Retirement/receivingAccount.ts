import { admin } from '../../core/accounts/admin';
import { getCurrentRoute } from '../../core/navigation/queries';
import type { StoreState } from '../../core/store/types';
import { getFundingState } from '../Funding/shared/fundingState';

const pagesWithAccount = ['IRARolloverNavigateToScreen', 'RetirementRolloverReceipt', 'FundingV3/IRA/RolloverIntro'];

/** Account of the current page, or of the last funding flow. */
export const getReceivingAccountId = (state: StoreState) => {
  const route = getCurrentRoute(state.nav);
  const shown: unknown = route && pagesWithAccount.includes(route.routeName) ? route.params?.accountId : undefined;
  const isOwn = admin.getAccounts(state).some(({ accountId }) => accountId === shown);
  return isOwn ? (shown as string) : getFundingState(state).accountId;
};
