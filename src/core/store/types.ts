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

/** Action that reducers receive. */
export type RecordAction = { type: string };

/** Action that the store calls instead of reducing. `dispatch` returns its result. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: GetState) => Result;

export type StoreAction<Result = unknown> = Thunk<Result> | RecordAction;

export interface Dispatch {
  <Result>(action: Thunk<Result>): Result;
  <Action extends RecordAction>(action: Action): Action;
  (action: StoreAction): unknown;
}

/** Reducer of a slice. Its state is undefined at the start and after "RESET_APP". */
export type SliceReducer<State> = (state: State | undefined, action: RecordAction) => State;

/** Status of one request key. */
export type NetworkRequestState = { inFlight: boolean; errorMsg: string };
