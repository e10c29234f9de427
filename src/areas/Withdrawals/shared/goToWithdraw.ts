import { getFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { textOf } from '../../../sdui/json';

export const withWithdrawal = laterActions(() => import('../withdrawal'));

/** What a withdrawal begins with: the pages that ask for it are left out. */
export type WithdrawStart = { accountId?: string; strategyKey?: string };

/** The parameters can come from the service. */
export const goToWithdraw =
  (params: Params = {}): Thunk<unknown> =>
  (dispatch) => {
    const accountId = textOf(params.accountId);
    const strategyKey = textOf(params.strategyKey);
    if (dispatch(getFeatureFlag('money-movements-withdrawals', false, { skipExposure: true }))) {
      const state: WithdrawStart = { ...(accountId && { accountId }), ...(strategyKey && { strategyKey }) };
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
