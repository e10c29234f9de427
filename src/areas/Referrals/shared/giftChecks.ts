import { admin } from '../../../core/accounts/admin';
import { getCurrentRouteName } from '../../../core/navigation/queries';
import type { StoreState } from '../../../core/store/types';
import { getUserSelector } from '../../../core/user/selectors';

/** Whether somebody has given the investor a gift card. */
export const isGiftUser = (state: StoreState) => Boolean(getUserSelector(state)?.receivedGift);

/** Whether the account that is being opened is the one into which their gift is paid. */
export const shouldShowRiskProfileDelight = (state: StoreState) => {
  const individual = admin.accountsSelector(state).find(({ accountType }) => accountType === 'individual');
  return (
    isGiftUser(state) &&
    individual !== undefined &&
    state.onboard.selectedAccountId === individual.accountId &&
    getCurrentRouteName(state.nav) !== 'OnboardGiftComplete'
  );
};
