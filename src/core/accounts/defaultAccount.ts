import { selectOnboardingAccountId } from '../ports';
import { generalLogger } from '../reporting/loggers';
import type { Thunk } from '../store/types';
import { admin } from './admin';
import { loadAccount } from './current';
import { receiveDefault, requestDefault, setGeneralAccountId } from './currentState';

/** Starts with the account that the investor has chosen for that; it may be a closed one. */
export const fetchDefaultAccount = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(requestDefault());
  const { account = null } = await loadAccount('/user/default-account', { allowClosed: true });
  generalLogger.log('Received default account id', account?.accountId);
  dispatch(receiveDefault(account));
  if (!account?.accountId) return;
  dispatch(setGeneralAccountId(account.accountId));
  dispatch(selectOnboardingAccountId(account.accountId));
  dispatch(admin.selectAccountId(account.accountId));
};
