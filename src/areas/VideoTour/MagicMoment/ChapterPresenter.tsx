/*
 * Shows the pages of a chapter in a snapping carousel and tells the parent about each move.
 * Buttons and automatic progress only ask the carousel to scroll; once it snaps, `snapTo` reports
 * the page that was left and makes the new one active. Leaving the chapter is reported with no
 * next page. Closing pages get the completion callback to run on mount, and one kind can also
 * start the next chapter. The start time, the automatic flag and the end of the chapter are kept
 * in refs, since they don't affect rendering.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { generalLogger } from '../../../core/reporting/loggers';
import { ThemeContext } from '../../../design/foundations/theme/Context';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { SnapCarousel, type SnapCarouselHandle } from '../../../design/widgets/carousel/SnapCarousel';
import { LoadingSlide } from '../../../design/widgets/loading/LoadingSlide';
import { useKeepScreenOn } from '../../../platform/useKeepScreenOn';
import type { NextChapter, TourPage } from './chapters';
import { AllChaptersComplete } from './closing/AllChaptersComplete';
import { ChapterComplete } from './closing/ChapterComplete';
import { ChapterScene } from './scene/ChapterScene';
import { playersOf } from './scene/playersOf';

export type Place = { item: TourPage; index: number };

type ChapterPresenterProps = {
  pages: TourPage[];
  initialIndex?: number;
  onChapterExit: (item: TourPage, index: number) => void;
  /**
   * Can be called again for the same chapter: a closing page is replaced while inactive, so
   * returning to it mounts it anew. The parent must cope with repeats.
   */
  onChapterComplete: () => void;
  /** Called when a page is left, with the time spent on it in milliseconds. */
  onSceneChange: (left: Place, next: Place | null, how: { duration: number; autoProgressed: boolean }) => void;
  /**
   * Works only together with `nextChapter`: if either is absent, continuing does nothing.
   */
  onContinueToNextChapter?: (next: NextChapter) => void;
  nextChapter?: NextChapter;
  autoProgressScenes?: boolean;
  onShare: (item: TourPage) => void;
};

// Closing pages are dark, so another color would flash before they appear.
const colorModeOf = (page: TourPage) => (page.type === 'MM_Scene' ? playersOf(page).colorMode : 'dark');

/** Plays a chapter of the tour, page by page. The parent decides what happens when it is left or completed. */
export const ChapterPresenter = ({
  pages,
  initialIndex = 0,
  onChapterExit,
  onChapterComplete,
  onSceneChange,
  onContinueToNextChapter,
  nextChapter,
  autoProgressScenes = true,
  onShare,
}: ChapterPresenterProps) => {
  useKeepScreenOn();
  // An effect event can read the index without being a dependency, so the log is written on mount
  // only.
  const logStart = useEffectEvent(() => generalLogger.info('creating initial index: ', initialIndex));
  useEffect(() => logStart(), []);
  const { width, height } = useWindowDimensions();
  const carousel = useRef<SnapCarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const [firstStart] = useState(() => Date.now());
  const sceneStart = useRef(firstStart);
  const isAutoProgressed = useRef(false);
  // Set once the next chapter starts, and never reset here. The parent has to mount a new
  // presenter for the next chapter, or its moves would go unreported.
  const isOver = useRef(false);
  // A counter, not a flag, so that each cancelled move changes the scene's prop, even several in a
  // row.
  const [cancelledMoves, setCancelledMoves] = useState(0);
  // Missing if the list is empty or the index is out of range. Hooks must stay above this point,
  // because the early return would change their order.
  const page = pages[activeIndex];
  if (!page) {
    generalLogger.error(
      `Magic Moment presenter tried to run with page length: ${pages.length} and index ${activeIndex}, but could not find a scene`,
    );
    return null;
  }

  const placeOf = (index: number): Place | null => {
    const item = pages[index];
    return item ? { item, index } : null;
  };
  // Ends the timing of the active page and starts that of the next. A page shown at 10000 and left
  // at 14500 gives a duration of 4500, and the next one counts from 14500. The flag is cleared, so
  // that a later swipe by hand doesn't count as automatic.
  const report = (next: Place | null) => {
    if (isOver.current) return;
    const now = Date.now();
    const how = { duration: now - sceneStart.current, autoProgressed: isAutoProgressed.current };
    sceneStart.current = now;
    isAutoProgressed.current = false;
    onSceneChange({ item: page, index: activeIndex }, next, how);
  };
  // `page` and `activeIndex` belong to the current render, so the report still describes the page
  // being left.
  const snapTo = (index: number) => {
    report(placeOf(index));
    setActiveIndex(index);
  };
  // The carousel stayed on its page, so nothing is reported and the page's time runs on. Only the
  // flag has to be dropped.
  const cancelMove = () => {
    isAutoProgressed.current = false;
    setCancelledMoves((times) => times + 1);
  };
  // The page is reported before the exit, so the parent can record the last view first.
  const exit = () => {
    report(null);
    onChapterExit(page, activeIndex);
  };
  const goBack = (isAutomatic: boolean) => {
    // Set before the scroll, because the report that reads it comes only when the carousel has
    // snapped.
    isAutoProgressed.current = isAutomatic;
    if (activeIndex === 0) exit();
    else carousel.current?.snapToPrev();
  };
  const goForward = (isAutomatic: boolean) => {
    isAutoProgressed.current = isAutomatic;
    // With four pages, index 3 completes the chapter, while indexes 0 to 2 scroll on.
    if (activeIndex === pages.length - 1) onChapterComplete();
    else carousel.current?.snapToNext();
  };
  const startNextChapter = () => {
    if (!onContinueToNextChapter || !nextChapter) return;
    // Must precede the snap to the first page, which would otherwise be reported as a move back
    // from the closing page.
    isOver.current = true;
    setActiveIndex(0);
    carousel.current?.snapToItem(0);
    onContinueToNextChapter(nextChapter);
  };

  const renderPage = ({ item, index }: Place) => {
    // Only the active page renders its video.
    if (index !== activeIndex) return <LoadingSlide />;
    if (item.type === 'MM_Onboard_Complete') return <AllChaptersComplete onMount={onChapterComplete} onExit={exit} />;
    if (item.type === 'MM_Chapter_Complete') {
      return (
        <ChapterComplete
          onMount={onChapterComplete}
          nextTitle={nextChapter?.title ?? 'Next Chapter'}
          onContinue={startNextChapter}
          onExit={exit}
          onShare={() => onShare(item)}
        />
      );
    }
    // A scene without an `autoProgress` value advances by itself. Only an explicit false turns
    // that off, or the presenter's own setting, which covers the whole chapter.
    return (
      <ChapterScene
        item={item}
        index={index}
        pages={pages}
        onBackPress={goBack}
        onForwardPress={goForward}
        onExitPress={exit}
        onSharePress={() => onShare(item)}
        autoProgress={autoProgressScenes && item.sceneProps.autoProgress !== false}
        cancelledMoves={cancelledMoves}
      />
    );
  };

  return (
    <View style={styles.page}>
      <ThemeContext.DynamicProvider mode={colorModeOf(page)}>
        <VelorBackground.CoverStatusBar>
          <SnapCarousel
            ref={carousel}
            data={pages}
            renderItem={renderPage}
            sliderWidth={width}
            itemWidth={width}
            itemHeight={height}
            firstItem={initialIndex}
            activeSlideAlignment="start"
            scrollEnabled={page.sceneProps.scrollEnabled}
            onSnapToItem={snapTo}
            onStay={cancelMove}
          />
        </VelorBackground.CoverStatusBar>
      </ThemeContext.DynamicProvider>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
