import type { NavState } from '../navigation/types';

/**
 * The whole store. Each slice adds its own key beside its reducer:
 *
 *     declare module './types' {
 *       interface StoreState { pin: PinState }
 *     }
 */
export interface StoreState {
  nav: NavState;
}

type GetState = () => StoreState;

/** What reducers see: a record with a `type`. */
export type RecordAction = { type: string };

/** What the store runs instead of reducing; `dispatch` gives its result back. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: GetState) => Result;

export type StoreAction<Result = unknown> = Thunk<Result> | RecordAction;

export interface Dispatch {
  <Result>(action: Thunk<Result>): Result;
  <Action extends RecordAction>(action: Action): Action;
  (action: StoreAction): unknown;
}

/** A slice's reducer. It gets no state at the start and after "RESET_APP". */
export type SliceReducer<State> = (state: State | undefined, action: RecordAction) => State;

/** The state of one kind of request that a slice makes. */
export type NetworkRequestState = { inFlight: boolean; errorMsg: string };
