import { throwErrorSafe } from '../../core/reporting/errors';
import type { Thunk } from '../../core/store/types';
import type { JsonObject } from '../../sdui/json';

// What actions of the service start in areas that do not exist yet. Each is reported and does nothing;
// a line goes when its area comes, and the row that uses it takes the area's own command.

const notBuilt =
  <Args extends unknown[]>(command: string): ((...args: Args) => Thunk) =>
  () =>
  () =>
    throwErrorSafe(new Error(`An action of the service asked for "${command}", which is not built yet`));

export const startFundingFlow = notBuilt<[flowType: string, initialState?: JsonObject]>('startFundingFlow');
export const startSduiFundingFlow = notBuilt<[fundingFlow: string, params?: JsonObject]>('startSduiFundingFlow');
export const goToWithdraw = notBuilt<[state: JsonObject]>('goToWithdraw');
export const enterLevelfillFlowByAccountId = notBuilt<[accountId: unknown]>('enterLevelfillFlowByAccountId');
export const submitRolloverIntent = notBuilt('submitRolloverIntent');
export const submitACATSTransfer = notBuilt<[params?: JsonObject]>('submitACATSTransfer');
export const cancelACATSTransfer = notBuilt<[acatsControlNumber: unknown]>('cancelACATSTransfer');
export const continueIRARollover = notBuilt<[params: JsonObject]>('continueIRARollover');
export const openNewChat = notBuilt('openNewChat');
export const openChatWindow = notBuilt('openChatWindow');
