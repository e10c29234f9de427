import { goto } from '../../core/navigation/commands';
import type { Params } from '../../core/navigation/types';
import { setSuccessSummary } from '../../core/ports';
import type { Feature } from '../../navigation/feature';
import * as navigation from '../../navigation/ports';
import { notBuiltPages, notBuiltSlice } from './standIns';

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

export const goToWithdraw = (_state: Params = {}) => goto('MoneyMovements/Withdraw');

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof withdrawalScreens>, WithoutParams<typeof moneyMovementScreens> {}
}

export const withdrawals: Feature = {
  slices: { withdrawal: notBuiltSlice(31) },
  routes: {
    signedIn: {
      9: { ...notBuiltPages(withdrawalScreens), ...notBuiltPages(['Withdrawal/Confirm'], { gestureEnabled: false }) },
      19: notBuiltPages(moneyMovementScreens),
    },
  },
  routeNames: { signedIn: { 13: withdrawalScreens, 19: moneyMovementScreens } },
  fillPorts: () => {
    setSuccessSummary.fill(() => () => undefined);
    navigation.goToWithdraw.fill(() => goToWithdraw());
  },
};
