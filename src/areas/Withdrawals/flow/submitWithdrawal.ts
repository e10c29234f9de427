import { trackEvent } from '../../../core/analytics/facade';
import { goto } from '../../../core/navigation/commands';
import type { StoreState, Thunk } from '../../../core/store/types';
import type { WithdrawMutationVariables } from '../../../graphql/generated/operations';
import { sendWithdrawal, type SentWithdrawal, toWithdrawalRequest } from '../send';
import { changeFlow } from './flowState';
import { type CompletePayload, withdrawPayloadSchema } from './schemas';
import { WithdrawChapter } from './screens';

const toVariables = (payload: CompletePayload, amount: number): WithdrawMutationVariables => {
  const { accountId, destination, strategyKey, reason, isFullLiquidation } = payload;
  return {
    accountId,
    amount,
    type: isFullLiquidation ? 'liquidation' : 'dollars',
    destination: destination.type,
    sourceId: destination.sourceId,
    strategyKey,
    reason: reason.id,
    distributionCode: reason.code,
  };
};

const readOrder = ({ withdrawFlow }: StoreState) => {
  const { data } = withdrawPayloadSchema.safeParse(withdrawFlow.flow?.payload);
  return data && toWithdrawalRequest(toVariables(data, data.amount));
};

/** Adds the receipt to the flow's current state. `submit` calls this only if that still shows the same withdrawal. */
const showReceipt =
  ({ movementId, systemIntentId }: SentWithdrawal): Thunk =>
  (dispatch, getState) => {
    const { flow } = getState().withdrawFlow;
    if (!flow) return;
    const { route, payload } = flow;
    const confirmation = { summary: { id: movementId, accountId: payload.accountId! }, systemIntentId };
    dispatch(changeFlow({ route, start: payload }, () => ({ confirmation })));
    dispatch(goto(WithdrawChapter.WithdrawSummary));
  };

/** Sends a withdrawal of the amount on screen, then opens its receipt. Call it within `submitOnce`. */
export const submitWithdrawal =
  (payload: CompletePayload, amount: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    void dispatch(
      trackEvent('tapped-submit-withdrawal', {
        current_screen: 'withdrawal/confirm',
        amount,
        version: 'money-movements',
      }),
    );
    await dispatch(sendWithdrawal({ variables: toVariables(payload, amount), readOrder, showReceipt }));
  };
