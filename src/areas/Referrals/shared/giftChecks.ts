import { admin } from '../../../core/accounts/admin';
import { getCurrentRouteName } from '../../../core/navigation/queries';
import type { StoreState } from '../../../core/store/types';
import { getUserSelector } from '../../../core/user/selectors';

/** Whether the user has received a gift card. */
export const isGiftUser = (state: StoreState) => Boolean(getUserSelector(state)?.receivedGift);

/** Whether the account being opened is the one that the user's gift is paid into. */
export const shouldShowRiskProfileDelight = (state: StoreState) => {
  const individual = admin.accountsSelector(state).find(({ accountType }) => accountType === 'individual');
  return (
    isGiftUser(state) &&
    individual !== undefined &&
    state.onboard.selectedAccountId === individual.accountId &&
    getCurrentRouteName(state.nav) !== 'OnboardGiftComplete'
  );
};
