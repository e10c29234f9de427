import { generalLogger } from '../../core/reporting/loggers';
import { pathSegment } from '../../core/rest/pathSegment';
import { postContentSeen, postForAccount } from '../../core/store/accountRequests';
import type { RecordAction, Thunk } from '../../core/store/types';

type Engagement = { contentId: string; start: number };

/** Since when the investor has been reading what, by the id of the content. */
type EngagementState = Record<string, Engagement>;

declare module '../../core/store/types' {
  interface StoreState {
    contentEngagement: EngagementState;
  }
}

type StartAction = { type: 'START_ENGAGEMENT' } & Engagement;

export const reducer = (state: EngagementState = {}, action: RecordAction): EngagementState => {
  const known = action as StartAction;
  if (known.type !== 'START_ENGAGEMENT') return state;
  const { contentId, start } = known;
  return { ...state, [contentId]: { contentId, start } };
};

type EngagedContent = 'content' | 'mivo';

export const startEngagement =
  (contentId: string, contentType: EngagedContent): Thunk<Promise<unknown>> =>
  (dispatch) => {
    const start: StartAction = { type: 'START_ENGAGEMENT', contentId, start: Date.now() };
    dispatch(start);
    return dispatch(postContentSeen(contentId, contentType));
  };

export const askVelorQuestionSeen =
  (questionId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const path = `/ask-velor/${pathSegment(questionId)}/seen`;
    const { success, errorMsg } = await dispatch(postForAccount(path, {}, null));
    if (success) generalLogger.log('Posted question seen for', questionId);
    else generalLogger.error('Error posting question seen', errorMsg);
  };
