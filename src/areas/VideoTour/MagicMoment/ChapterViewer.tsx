/*
 * Joins the chapter presenter to the tour's progress, tracking and navigation. The chapter comes
 * from the tour's hook, and the presenter's callbacks send events and update the progress, which
 * is saved on exit and on completion. Page memory holds the place reached, so a remounted viewer
 * continues there. Between chapters a loading slide replaces the presenter, which gives the next
 * chapter a fresh one.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { LoadingSlide } from '../../../design/widgets/loading/LoadingSlide';
import { useGoBack, useNavigationFocus } from '../../../navigation/hooks';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useMagicMomentChapter } from '../shared/chapters';
import { ChapterPresenter } from './ChapterPresenter';
import type { NextChapter } from './chapters';
import { shareMagicMoment } from './shareMagicMoment';
import * as track from './tracking';

/**
 * Milliseconds for which the loading slide is shown. Unmounting the presenter in that time resets
 * its index, timing and refs.
 */
const SWITCH_TIME = 133;

/** State that survives the lock: the current page, and whether the chapter's completion was reported. */
const begin = () => ({
  startedAt: Date.now(),
  reached: null as { chapterId: string; index: number } | null,
  isCompletionReported: false,
});

/** Plays the current chapter of the guided tour, and saves the progress. */
export const ChapterViewer = () => {
  const dispatch = useDispatch();
  const goBack = useGoBack();
  const tour = useMagicMomentChapter();
  const { chapter } = tour;
  const [{ reached }, remember, read] = usePageMemory(begin);
  const [isSwitching, setIsSwitching] = useState(false);

  // The service can open this route without a chapter: then the page closes itself.
  const isInFront = useNavigationFocus();
  // Both an exit and the loss of the chapter can ask to leave. A second `goBack` would close the
  // page below as well.
  const hasLeft = useRef(false);
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    goBack();
  };
  const leaveEmpty = useEffectEvent(leave);
  const isEmpty = isInFront && !chapter;
  useEffect(() => {
    if (isEmpty) leaveEmpty();
  }, [isEmpty]);

  const startNext = ({ chapterId }: NextChapter) => {
    // Set before loading, so that the old presenter isn't kept for the new chapter's pages.
    setIsSwitching(true);
    setTimeout(() => setIsSwitching(false), SWITCH_TIME);
    try {
      tour.loadChapter(chapterId, 0);
    } catch (error) {
      generalLogger.error('Error loading chapter: ', error);
      leave();
    }
  };

  if (isSwitching || !chapter) return <LoadingSlide />;
  const { id: chapterId, name: chapterName } = chapter;
  // Counted from the start kept in page memory, so a remount doesn't restart the clock.
  const sinceStart = () => ({ duration: Date.now() - read().startedAt, chapterId, chapterName });

  // The remembered index counts only for its own chapter: index 3 reached in "welcome" must not be
  // applied to the next chapter, which has three pages.
  return (
    <ChapterPresenter
      pages={chapter.pages}
      initialIndex={reached?.chapterId === chapterId ? reached.index : chapter.initialIndex}
      nextChapter={chapter.next}
      autoProgressScenes
      onSceneChange={({ item, index }, next, { duration, autoProgressed }) => {
        const scene = { sceneName: item.data.name, index, advancedPrematurely: !autoProgressed };
        void dispatch(track.trackMagicMomentChapterSceneViewed({ duration, chapterId, chapterName, ...scene }));
        // A move from page 1 to page 2 stores 2, the page to resume at. On exit there is no next
        // page, so the current index is stored.
        const lastViewedIndex = next?.index ?? index;
        tour.updateProgress(chapterId, { lastViewedIndex });
        // A move also allows completion to be reported again, when the closing page is next
        // reached.
        if (next) remember({ reached: { chapterId, index: next.index }, isCompletionReported: false });
      }}
      onChapterExit={(_, index) => {
        void dispatch(track.trackMagicMomentChapterExited({ ...sinceStart(), index }));
        leave();
        tour.updateProgress(chapterId, { lastViewedIndex: index });
        void tour.saveProgress();
      }}
      onChapterComplete={() => {
        // Stops a second report if the closing page is mounted again without a move in between.
        if (read().isCompletionReported) return;
        remember({ isCompletionReported: true });
        void dispatch(track.trackMagicMomentChapterCompleted(sinceStart()));
        // Uses the progress from before this completion, so a repeated chapter doesn't complete
        // the tour again.
        if (chapter.completesOnboardTour && !chapter.progress.complete) {
          tour.setTourComplete();
          void dispatch(track.trackMagicMomentTourCompleted());
        }
        chapter.unlocks.forEach(tour.unlockChapter);
        tour.completeChapter(chapterId);
        // Comes last, so that one save covers the unlocked chapters and the completion.
        void tour.saveProgress();
      }}
      onContinueToNextChapter={startNext}
      onShare={({ data: { name } }) => dispatch(shareMagicMoment({ sceneName: name }))}
    />
  );
};
