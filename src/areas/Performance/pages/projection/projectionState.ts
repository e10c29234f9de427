import type { RecordAction } from '../../../../core/store/types';
import type { LeverId } from '../../../../graphql/generated/schema';

/** What is tried out in place of the service's own figures. */
export interface ProjectionInputs {
  /** Paid in each week. */
  M?: number;
  /** What it begins with. */
  P?: number;
  /** The yearly rate. */
  r?: number;
}

/** What an investor tries out on one visit. It lies here because a lock draws the page anew. */
export interface ProjectionState {
  /** The page's route: another visit starts afresh. */
  visit: string;
  lever: LeverId | null;
  inputs: ProjectionInputs;
}

declare module '../../../../core/store/types' {
  interface StoreState {
    projection: ProjectionState;
  }
}

const initialState: ProjectionState = { visit: '', lever: null, inputs: {} };

const SET = 'PROJECTION_SET_STATE';
export const setProjection = (state: ProjectionState) => ({ type: SET, state });

export const reducer = (state = initialState, action: RecordAction): ProjectionState =>
  action.type === SET ? (action as ReturnType<typeof setProjection>).state : state;
