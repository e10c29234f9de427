import { enterLevelfillFlowByAccountId } from '../../areas/Banks/area';
import { startFundingFlow } from '../../areas/Funding/shared/startFundingFlow';
import {
  cancelACATSTransfer,
  continueIRARollover,
  submitACATSTransfer,
  submitRolloverIntent,
} from '../../areas/Retirement/area';
import { openChat, openNewChat } from '../../areas/Support/shared/chat';
import { goToWithdraw } from '../../areas/Withdrawals/shared/goToWithdraw';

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
