import { WithdrawalChooseAccount } from './ChooseAccount';
import { WithdrawalChooseDestination } from './ChooseDestination';
import { WithdrawalChooseReason } from './ChooseReason';
import { WithdrawalChooseStrategy } from './ChooseStrategy';
import { WithdrawalConfirm } from './Confirm';
import { WithdrawalEnterAmount } from './EnterAmount';
import { WithdrawScreen } from './screens';
import { WithdrawalSummary } from './Summary';

/** Used with the flag `WITHDRAWALS_V2`. Without it, the pages in `older/` are. */
export const pages = {
  [WithdrawScreen.chooseAccount]: WithdrawalChooseAccount,
  [WithdrawScreen.chooseReason]: WithdrawalChooseReason,
  [WithdrawScreen.chooseStrategy]: WithdrawalChooseStrategy,
  [WithdrawScreen.chooseDestination]: WithdrawalChooseDestination,
  [WithdrawScreen.chooseAmount]: WithdrawalEnterAmount,
  [WithdrawScreen.confirm]: WithdrawalConfirm,
  [WithdrawScreen.summary]: WithdrawalSummary,
};
