import type { RecordAction } from '../../../../core/store/types';

type Engagement = { contentId: string; start: number };

/** When the investor started reading, by content id. */
type EngagementState = Record<string, Engagement>;

declare module '../../../../core/store/types' {
  interface StoreState {
    contentEngagement: EngagementState;
  }
}

export type StartAction = { type: 'START_ENGAGEMENT' } & Engagement;

export const reducer = (state: EngagementState = {}, action: RecordAction): EngagementState => {
  const startAction = action as StartAction;
  if (startAction.type !== 'START_ENGAGEMENT') return state;
  const { contentId, start } = startAction;
  return { ...state, [contentId]: { contentId, start } };
};
