import { goto } from '../../core/navigation/commands';
import type { StoreAction } from '../../core/store/types';
import type { JsonObject } from '../../sdui/json';
import { tellNotBuilt } from '../notBuilt';

// What actions of the service start in areas that do not exist yet: each leads to the page that is missing or names
// what is. A line goes when its area comes, and the row that uses it takes the area's own command.

type Command<Args extends unknown[] = []> = (...args: Args) => StoreAction;

const deposit = () => goto('FundingV3/AccountPicker');

export const startFundingFlow: Command<[flowType: string, initialState?: JsonObject]> = deposit;
export const startSduiFundingFlow: Command<[fundingFlow: string, params?: JsonObject]> = deposit;
export const goToWithdraw: Command<[state: JsonObject]> = () => goto('MoneyMovements/Withdraw');
export const enterLevelfillFlowByAccountId: Command<[accountId: unknown]> = tellNotBuilt('Automatic refilling');
export const submitRolloverIntent: Command = tellNotBuilt('The rollover');
export const submitACATSTransfer: Command<[params?: JsonObject]> = tellNotBuilt('The transfer of an account');
export const cancelACATSTransfer: Command<[acatsControlNumber: unknown]> = tellNotBuilt('Canceling a transfer');
export const continueIRARollover: Command<[params: JsonObject]> = tellNotBuilt('The rollover');
export const openNewChat: Command = tellNotBuilt('The chat');
export const openChatWindow: Command = tellNotBuilt('The chat');
