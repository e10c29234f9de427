import { back, goto } from '../../../core/navigation/commands';
import type { Thunk } from '../../../core/store/types';
import type { WithdrawStart } from '../shared/goToWithdraw';
import { flowOf, type OpenFlow, type WithdrawFlow, type WithdrawPayload } from './flowState';
import { WithdrawChapter, WithdrawScreen } from './screens';

type FlowChoices = Pick<WithdrawFlow, 'payload' | 'forceDestinationScreen'> & { start: WithdrawStart };

/** Page that follows the given one. Undefined after the last. */
export const getNextScreen = (from: string, { start, payload, forceDestinationScreen }: FlowChoices) => {
  switch (from) {
    case WithdrawScreen.chooseAccount:
      return WithdrawScreen.chooseReason;
    case WithdrawScreen.chooseReason:
      return start.strategyKey ? WithdrawScreen.chooseAmount : WithdrawScreen.chooseStrategy;
    case WithdrawScreen.chooseStrategy:
      return WithdrawScreen.chooseAmount;
    case WithdrawScreen.chooseAmount: {
      const isSettled = payload.strategyKey === 'cash' && payload.destination && !forceDestinationScreen;
      return isSettled ? WithdrawScreen.confirm : WithdrawScreen.chooseDestination;
    }
    case WithdrawScreen.chooseDestination:
      return WithdrawScreen.confirm;
    case WithdrawScreen.confirm:
      return WithdrawChapter.WithdrawSummary;
    case WithdrawScreen.summary:
      return undefined;
    default:
      return WithdrawChapter.WithdrawMain;
  }
};

/** Opens the page after `from`. A duplicate press therefore opens the same page, not the one after it. */
export const goToNextScreen =
  (open: OpenFlow, from: string): Thunk =>
  (dispatch, getState) => {
    const flow = flowOf(getState().withdrawFlow, open);
    const next = getNextScreen(from, { ...flow, start: open.start });
    dispatch(next ? goto(next) : back({ key: open.route }));
  };

/** Selects an account. Choices for another account are dropped. */
export const withAccount = (payload: WithdrawPayload, start: WithdrawStart, accountId: string): WithdrawPayload =>
  payload.accountId === accountId
    ? { ...payload, ...start, accountId }
    : { isFullLiquidation: false, ...start, accountId };
