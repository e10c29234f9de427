import { setSuccessSummary } from '../../core/ports';
import * as navigation from '../../navigation/ports';
import type { Area } from '../area';
import { notBuiltPages } from '../notBuilt';
import { customActions } from './customActions';
import { goToWithdraw, type WithdrawStart, withWithdrawal } from './shared/goToWithdraw';
import { reducer } from './withdrawalState';

const withdrawalScreens = [
  'Withdrawal/Account',
  'WithdrawalSuccess',
  'WithdrawalReason',
  'Withdrawal/IRA-Reason',
  'WithdrawalAmount',
  'WithdrawalSource',
  'WithdrawalDestination',
  'Withdrawal/Confirm',
  'Withdrawal/Type',
  'WithdrawalReceipt',
] as const;

const moneyMovementScreens = ['MoneyMovements/Withdraw'] as const;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof withdrawalScreens> {
    'MoneyMovements/Withdraw': { state?: WithdrawStart };
  }
}

export const withdrawals: Area = {
  name: 'Withdrawals',
  slices: { withdrawal: { at: 31, reducer } },
  routes: {
    signedIn: {
      ...notBuiltPages(withdrawalScreens),
      ...notBuiltPages(['Withdrawal/Confirm'], { gestureEnabled: false }),
      ...notBuiltPages(moneyMovementScreens),
    },
  },
  customActions,
  fillPorts: () => {
    setSuccessSummary.fill((summary) => withWithdrawal(({ withdrawal }) => withdrawal.setSuccessSummary(summary)));
    navigation.goToWithdraw.fill(() => goToWithdraw());
  },
};
