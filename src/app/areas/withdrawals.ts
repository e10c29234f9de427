import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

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
];

const moneyMovementScreens = ['MoneyMovements/Withdraw'];

export const withdrawals: Feature = {
  slices: { withdrawal: notBuiltSlice(31) },
  routes: {
    signedIn: {
      9: { ...notBuiltPages(withdrawalScreens), ...notBuiltPages(['Withdrawal/Confirm'], { gestureEnabled: false }) },
      19: notBuiltPages(moneyMovementScreens),
    },
  },
  routeNames: { signedIn: { 13: withdrawalScreens, 19: moneyMovementScreens } },
};
