import type { Screen } from '../../../navigation/router/navigator';
import { WithdrawalAccountPicker } from './AccountPicker';
import { Withdrawal } from './Amount';
import { WithdrawalConfirm } from './Confirm';
import { DestinationPicker } from './DestinationPicker';
import { IRAReason } from './IRAReason';
import { WithdrawalReceipt } from './orders/Receipt';
import { Reason } from './Reason';
import { SourcePicker } from './SourcePicker';
import { WithdrawalSuccess } from './Success';
import { WithdrawalTypePrompt } from './Type';
import type { withdrawalScreens } from './withdrawalState';

/** Used without the flag `WITHDRAWALS_V2`. With it, the pages in `flow/` are. */
export const pages: Record<(typeof withdrawalScreens)[number], Screen> = {
  WithdrawalAmount: Withdrawal,
  WithdrawalSuccess,
  WithdrawalReason: Reason,
  WithdrawalSource: SourcePicker,
  WithdrawalDestination: DestinationPicker,
  'Withdrawal/IRA-Reason': IRAReason,
  'Withdrawal/Account': WithdrawalAccountPicker,
  'Withdrawal/Confirm': WithdrawalConfirm,
  'Withdrawal/Type': WithdrawalTypePrompt,
  WithdrawalReceipt,
};
