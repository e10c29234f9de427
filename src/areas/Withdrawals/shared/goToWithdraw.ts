import { getFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';

export const withWithdrawal = laterActions(() => import('../withdrawal'));

export const goToWithdraw =
  ({ accountId, strategyKey }: Params = {}): Thunk<unknown> =>
  (dispatch) => {
    if (dispatch(getFeatureFlag('money-movements-withdrawals', false, { skipExposure: true }))) {
      return dispatch(goto('MoneyMovements/Withdraw'));
    }
    return dispatch(
      withWithdrawal(({ withdrawal }) =>
        typeof accountId === 'string' && typeof strategyKey === 'string'
          ? withdrawal.goToWithdrawalFromAccountStrategy({ accountId, strategyKey })
          : withdrawal.gotoWithdrawal(),
      ),
    );
  };
