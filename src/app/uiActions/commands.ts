import { enterLevelfillFlowByAccountId } from '../notBuilt/banks';
import { startFundingFlow } from '../notBuilt/funding';
import {
  cancelACATSTransfer,
  continueIRARollover,
  submitACATSTransfer,
  submitRolloverIntent,
} from '../notBuilt/retirement';
import { openChat, openNewChat } from '../notBuilt/support';
import { goToWithdraw } from '../notBuilt/withdrawals';

/** What actions of the service start in the areas. */
export const commands = {
  cancelACATSTransfer,
  continueIRARollover,
  enterLevelfillFlowByAccountId,
  goToWithdraw,
  openChat,
  openNewChat,
  startFundingFlow,
  submitACATSTransfer,
  submitRolloverIntent,
};
