import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { generalLogger } from '../../../core/reporting/loggers';
import { LoadingSlide } from '../../../design/widgets/loading/LoadingSlide';
import { SnapCarousel, type SnapCarouselHandle } from '../../../design/widgets/carousel/SnapCarousel';
import { useKeepScreenOn } from '../../../platform/useKeepScreenOn';
import { ChapterComplete } from './ChapterComplete';
import type { NextChapter, TourPage } from './chapters';
import { ChapterScene } from './scene/ChapterScene';

type Place = { item: TourPage; index: number };

type ChapterPresenterProps = {
  pages: TourPage[];
  initialIndex?: number;
  onChapterExit: (item: TourPage, index: number) => void;
  onChapterComplete: () => void;
  /** A page has been left, after so many milliseconds. */
  onSceneChange: (left: Place, next: Place | null, how: { duration: number; autoProgressed: boolean }) => void;
  onContinueToNextChapter?: (next: NextChapter) => void;
  nextChapter?: NextChapter;
  autoProgressScenes?: boolean;
  onShare: (item: TourPage) => void;
};

/** Plays a chapter of the tour, page by page. What leaving and completing it mean is its owner's business. */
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
  const { width, height } = useWindowDimensions();
  const carousel = useRef<SnapCarouselHandle>(null);
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const [firstStart] = useState(() => Date.now());
  const sceneStart = useRef(firstStart);
  const isAutoProgressed = useRef(false);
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
  const report = (next: Place | null) => {
    const now = Date.now();
    const how = { duration: now - sceneStart.current, autoProgressed: isAutoProgressed.current };
    sceneStart.current = now;
    isAutoProgressed.current = false;
    onSceneChange({ item: page, index: activeIndex }, next, how);
  };
  const snapTo = (index: number) => {
    report(placeOf(index));
    setActiveIndex(index);
  };
  const exit = () => {
    report(null);
    onChapterExit(page, activeIndex);
  };
  const goBack = (isAutomatic: boolean) => {
    isAutoProgressed.current = isAutomatic;
    if (activeIndex === 0) exit();
    else carousel.current?.snapToPrev();
  };
  const goOn = (isAutomatic: boolean) => {
    isAutoProgressed.current = isAutomatic;
    if (activeIndex === pages.length - 1) onChapterComplete();
    else carousel.current?.snapToNext();
  };
  const startNextChapter = () => {
    if (!onContinueToNextChapter || !nextChapter) return;
    setActiveIndex(0);
    carousel.current?.snapToItem(0);
    onContinueToNextChapter(nextChapter);
  };

  const drawPage = ({ item, index }: Place) => {
    // One page at a time has its video.
    if (index !== activeIndex) return <LoadingSlide />;
    if (item.type === 'MM_Scene') {
      return (
        <ChapterScene
          item={item}
          index={index}
          pages={pages}
          onBackPress={goBack}
          onForwardPress={goOn}
          onExitPress={exit}
          onSharePress={() => onShare(item)}
          autoProgress={autoProgressScenes}
        />
      );
    }
    return (
      <ChapterComplete
        onMount={onChapterComplete}
        nextTitle={nextChapter?.title ?? 'Next Chapter'}
        onContinue={startNextChapter}
        onExit={exit}
        onShare={() => onShare(item)}
      />
    );
  };

  return (
    <View style={styles.page}>
      <SnapCarousel
        ref={carousel}
        data={pages}
        renderItem={drawPage}
        sliderWidth={width}
        itemWidth={width}
        itemHeight={height}
        firstItem={initialIndex}
        activeSlideAlignment="start"
        onSnapToItem={snapTo}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
