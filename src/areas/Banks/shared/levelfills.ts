import { laterActions } from '../../../core/store/laterActions';

const withSlice = laterActions(() => import('../levelfills/levelfills'));

/** Sets up a Levelfill into the cash of an account. */
export const enterLevelfillFlowByAccountId = (accountId: string) =>
  withSlice(({ levelfills }) => levelfills.enterLevelfillFlowByAccountId(accountId));

export const enterEditLevelfillFlow = (accountId: string, recurringTransferId: string) =>
  withSlice(({ levelfills }) => levelfills.enterEditLevelfillFlow(accountId, recurringTransferId));
