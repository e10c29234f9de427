/*
 * Gives components ready-bound functions that open questions or the question form and track their
 * use. Each one dispatches to the store, and the report of a viewed question is a thunk that
 * combines an analytics event with three further dispatches. The functions stay the same as long
 * as dispatch does, so they can stand in dependency lists.
 */
import { useMemo } from 'react';

import { trackEvent } from '../../../../core/analytics/facade';
import { goto } from '../../../../core/navigation/commands';
import { postContentSeen } from '../../../../core/store/accountRequests';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import type { Thunk } from '../../../../core/store/types';
import { gotoGlobalModal } from '../../../../navigation/globalModal';
import { askVelorQuestionSeen, startEngagement } from '../engagement/engagement';

/** Resolves once the service has answered all reports. */
const trackViewed =
  (questionId: string): Thunk<Promise<unknown>> =>
  (dispatch) => {
    // Left out of the returned promise, so a caller does not wait for this event.
    void dispatch(trackEvent('ask-velor-question-viewed', { questionId }));
    // The three reports start together, and none waits for the result of another.
    return Promise.all([
      logFailure(dispatch(askVelorQuestionSeen(questionId))),
      logFailure(dispatch(postContentSeen(questionId, 'mivo'))),
      logFailure(dispatch(startEngagement(questionId, 'mivo'))),
    ]);
  };

/** Opens questions and the form for a new one, and tracks both. */
export const useAskVelorAnything = () => {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      gotoAskVelorQuestionViewer: (questionId: string) =>
        dispatch(goto('Content/MivoQuestionViewer', { questionId }, { push: true })),
      // Returns the thunk's promise, so a caller can act after the reports are done.
      trackVelorTakeViewed: (questionId: string) => dispatch(trackViewed(questionId)),
      trackVelorTakeQuestionSubmitted: () => void dispatch(trackEvent('ask-velor-question-submitted')),
      openAskVelorAnythingFeedbackModal: () => {
        dispatch(gotoGlobalModal('AskVelorAnything'));
        void dispatch(trackEvent('ask-velor-question-modal-opened'));
      },
    }),
    [dispatch],
  );
};
