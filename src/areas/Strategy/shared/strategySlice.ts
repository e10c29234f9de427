import type { BaseState } from '../../../core/store/Base';
import { NavBase, navInitialState } from '../../../core/store/NavBase';
import type { StrategyInfoSlimFragment } from '../../../graphql/generated/operations';

export type StrategyInfoSlim = StrategyInfoSlimFragment;

type StrategyState = BaseState & {
  /** All strategies that the app can show, in the service's order. */
  strategyInfoSlim: StrategyInfoSlim[];
};

declare module '../../../core/store/types' {
  interface StoreState {
    strategy: StrategyState;
  }
}

export class StrategyClass extends NavBase<StrategyState> {
  readonly defaultState: StrategyState = { ...navInitialState, strategyInfoSlim: [] };
}

export const strategySlice = new StrategyClass(
  'strategy',
  'SET_STRATEGY_FIELD',
  'RESET_STRATEGY_ACTION',
  'SET_STRATEGY_NETWORK',
);
