import { admin } from '../../../core/accounts/admin';
import { ifWithdrawalPermitted } from '../../../core/accounts/permittedStarts';
import { WITHDRAWALS_V2 } from '../../../core/flags/keys';
import { getFeatureFlag } from '../../../core/flags/reads';
import { closePreviousFlow } from '../../../core/navigation/closePreviousFlow';
import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import { lazyActions } from '../../../core/store/lazyActions';
import type { Thunk } from '../../../core/store/types';
import { makeUseGoTo } from '../../../navigation/hooks';
import { isJsonObject, textOf } from '../../../utils/json';
import { lazyFrom } from '../../../utils/lazyCode';

const later = lazyFrom(() => import('../later'));

const withWithdrawal = lazyActions(later('withdrawal'));

/** Choices that are known at the start of a withdrawal. The flow skips the pages that ask for them. */
export type WithdrawStart = { accountId?: string; strategyKey?: string };

/** The parameters can come from the service. */
export const readWithdrawStart = (params: unknown): WithdrawStart => {
  if (!isJsonObject(params)) return {};
  const accountId = textOf(params['accountId']);
  const strategyKey = textOf(params['strategyKey']);
  return { ...(accountId && { accountId }), ...(strategyKey && { strategyKey }) };
};

/** Opens the newer or the older flow, depending on the feature flag. */
const open =
  (state: WithdrawStart): Thunk<unknown> =>
  (dispatch) => {
    const { accountId, strategyKey } = state;
    if (dispatch(getFeatureFlag(WITHDRAWALS_V2, false, { skipExposure: true }))) {
      dispatch(closePreviousFlow((routeName) => routeName === 'MoneyMovements/Withdraw'));
      return dispatch(goto('MoneyMovements/Withdraw', { state }));
    }
    return dispatch(
      withWithdrawal(({ withdrawal }) =>
        accountId && strategyKey
          ? withdrawal.goToWithdrawalFromAccountStrategy({ accountId, strategyKey })
          : withdrawal.gotoWithdrawal(),
      ),
    );
  };

export const goToWithdraw = (params?: Params): Thunk<unknown> => {
  const state = readWithdrawStart(params);
  return ifWithdrawalPermitted(open(state), state.accountId);
};

/** Starts a withdrawal from a button. Investors with a single account needn't choose one. */
export const startWithdrawal =
  (params: Params = {}): Thunk<unknown> =>
  (dispatch, getState) => {
    const start = readWithdrawStart(params);
    const accountId = start.accountId || admin.getOnlyOpenAccountId(getState());
    return dispatch(goToWithdraw({ ...start, accountId }));
  };

export const useGoToWithdraw = makeUseGoTo(startWithdrawal);
