/*
 * Plays the welcome chapter without storing any progress: page views, exit and completion are only
 * tracked. Each way out goes through `leaveTour`, which picks the destination by the log-in state
 * at that moment. Visitors go back if they leave early, and on to the sign-up page once the
 * chapter is completed.
 */
import { useState } from 'react';

import { trackEvent } from '../../../core/analytics/facade';
import { back, replace } from '../../../core/navigation/commands';
import { gotoSignedIn } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import type { StoreAction, Thunk } from '../../../core/store/types';
import { isLoggedIn } from '../../../core/user/selectors';
import { useBackPressOnMount } from '../../../navigation/hooks';
import { ChapterPresenter } from './ChapterPresenter';
import { getIntroTourChapter } from './chapters';
import { shareMagicMoment } from './shareMagicMoment';

/** Leaves the tour with the given action. Signed-in users, who come by a link, go to their home page instead. */
const leaveTour =
  (otherwise: StoreAction): Thunk =>
  (dispatch, getState) => {
    dispatch(isLoggedIn(getState()) ? gotoSignedIn() : otherwise);
  };

/** First chapter of the tour, for users who have not signed up yet. */
export const IntroTour = () => {
  const dispatch = useDispatch();
  // Fixed at the first render, as both the exit and the completion event measure the whole tour
  // from here.
  const [startedAt] = useState(() => Date.now());
  useBackPressOnMount(() => {
    dispatch(leaveTour(back()));
    // Marks the back press as handled, so that the default action doesn't run as well.
    return true;
  });
  return (
    <ChapterPresenter
      pages={getIntroTourChapter().pages}
      onSceneChange={({ item, index }, _, { duration, autoProgressed }) => {
        // The duration here is the time spent on this one page, unlike in the two events below.
        const { name } = item.data;
        const advancedPrematurely = !autoProgressed;
        void dispatch(trackEvent('intro-tour-page-view', { duration, name, index, advancedPrematurely }));
      }}
      onChapterExit={({ data: { name } }, index) => {
        void dispatch(trackEvent('intro-tour-exited-early', { duration: Date.now() - startedAt, name, index }));
        dispatch(leaveTour(back()));
      }}
      onChapterComplete={() => {
        void dispatch(trackEvent('intro-tour-completed', { duration: Date.now() - startedAt }));
        // Replaces the tour in the history, so going back from the sign-up page doesn't return to
        // it.
        dispatch(leaveTour(replace('SignupEmail')));
      }}
      onShare={({ data: { name } }) => dispatch(shareMagicMoment({ sceneName: name }))}
    />
  );
};
