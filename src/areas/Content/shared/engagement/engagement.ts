import { generalLogger } from '../../../../core/reporting/loggers';
import { pathSegment } from '../../../../core/rest/pathSegment';
import { postContentSeen, postForAccount } from '../../../../core/store/accountRequests';
import type { StoreState, Thunk } from '../../../../core/store/types';
import { ownValue } from '../../../../utils/json';
import type { StartAction } from './engagementState';

type EngagedContent = 'content' | 'mivo';

export const startEngagement =
  (contentId: string, contentType: EngagedContent): Thunk<Promise<unknown>> =>
  (dispatch) => {
    const start: StartAction = { type: 'START_ENGAGEMENT', contentId, start: Date.now() };
    dispatch(start);
    return dispatch(postContentSeen(contentId, contentType));
  };

export const getEngagement = (contentId: string, { contentEngagement }: Pick<StoreState, 'contentEngagement'>) =>
  ownValue(contentEngagement, contentId);

export const getContentTypeFromScreen = (screenName: string): EngagedContent =>
  screenName === 'Content/MivoQuestionViewer' ? 'mivo' : 'content';

/** Reports the reading time, if the start was recorded. */
export const endEngagement =
  (contentId: string, screenName: string): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const engagement = getEngagement(contentId, getState());
    if (!engagement) return;
    const duration = Date.now() - engagement.start;
    const report = dispatch(postContentSeen(contentId, getContentTypeFromScreen(screenName), duration));
    dispatch({ type: 'END_ENGAGEMENT', contentId });
    await report;
  };

export const askVelorQuestionSeen =
  (questionId: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const path = `/ask-velor/${pathSegment(questionId)}/seen`;
    const { success, errorMsg } = await dispatch(postForAccount(path, {}, null));
    if (success) generalLogger.log('Posted question seen for', questionId);
    else generalLogger.error('Error posting question seen', errorMsg);
  };
