/*
 * Plays the one or two videos of a tour page in step, and leaves the page by a press or when they
 * have ended. Each useSmartVideo supplies a ref, a status handler and streams. The mounted players
 * report to the handlers, getCombinedObservables joins the resulting streams, and
 * useSyncedObservables controls both players through their refs. One of the videos also drives the
 * text and the progress bar. Moves in both directions pass through leave, which stops repeats.
 */
import { memo, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { generalLogger } from '../../../../core/reporting/loggers';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { useSyncStatusBarOnMount } from '../../../../design/foundations/theme/statusBar';
import { useNavigationFocus } from '../../../../navigation/hooks';
import { useIsInBackground } from '../../../../platform/appState';
import { VideoV2 } from '../../shared/players/VideoV2';
import { useSmartVideo } from '../../shared/streams/smartVideo';
import { getCombinedObservables, useSyncedObservables } from '../../shared/streams/syncedVideos';
import type { ScenePage, TourPage } from '../chapters';
import { ANNOTATION_PIP_OFFSET, AnnotationContainer, PipVideoContainer, TextContainer } from './AnnotationContainer';
import { playersOf } from './playersOf';
import { SceneComponent } from './SceneComponent';
import { SceneControls } from './SceneControls';
import { SceneHeader } from './SceneHeader';
import { SyncedAnnotation } from './SyncedAnnotation';
import { useSoundWithNextPress } from './useSoundWithNextPress';

/**
 * The flag is true when the scene moves on by itself, and false for a press on an arrow.
 */
type Move = (isAutomatic: boolean) => void;

type ChapterSceneProps = {
  item: ScenePage;
  /**
   * Counts from zero. The controls show it plus one, so index 0 of 7 pages reads "1 / 7".
   */
  index: number;
  pages: TourPage[];
  onBackPress: Move;
  onForwardPress: Move;
  onExitPress: () => void;
  onSharePress: () => void;
  /** Opens the next page when the videos have ended. */
  autoProgress?: boolean;
  /** Number of moves that the carousel cancelled. After each, the scene can be left again. */
  cancelledMoves?: number;
};

/**
 * Milliseconds between the playback reports asked of the players, so the text and the bar advance
 * about four times a second.
 */
const REPORT_INTERVAL = 250;

/** One page of the tour with its videos. Repeated presses leave it only once. */
export const ChapterScene = memo(
  ({
    item,
    index,
    pages,
    onBackPress,
    onForwardPress,
    onExitPress,
    onSharePress,
    autoProgress = false,
    cancelledMoves = 0,
  }: ChapterSceneProps) => {
    const { video, Component, sceneProps, data } = item;
    const { mainUrl, smallUrl, isSmall, colorMode } = playersOf(item);
    // Without a dependency list, this logs after every render of the scene.
    useEffect(() => generalLogger.info('re rendering MM Scene', data.name));
    useSyncStatusBarOnMount(colorMode);

    const main = useSmartVideo();
    const small = useSmartVideo();
    // With a small video the main one is muted, so the text and progress follow the small one.
    const narrator = isSmall ? small : main;
    // Tells the combined streams which videos take part, so that a scene with one video does not
    // wait for a player that is not mounted. It is memoized because a new object would rebuild
    // those streams on each render.
    const show = useMemo(() => ({ small: Boolean(smallUrl), main: Boolean(mainUrl) }), [smallUrl, mainUrl]);
    const { observables$ } = useMemo(
      () =>
        getCombinedObservables({
          show,
          events: {
            playable: { small: small.isMinimumPlayable$, main: main.isMinimumPlayable$ },
            completed: { small: small.hasCompleted$, main: main.hasCompleted$ },
          },
        }),
      [show, small, main],
    );

    const isCovered = !useNavigationFocus();
    // The hook must stay in front of the &&. Behind isCovered it would be skipped in some renders,
    // which breaks the fixed order of hooks that React needs.
    const isInFront = !useIsInBackground() && !isCovered;
    // Holds only the choice of the user. Loss of focus is added where the players are controlled,
    // so a video paused by hand stays paused when the scene returns, and a playing one resumes.
    const [isPaused, setIsPaused] = useState(false);
    const [hasEnded, setHasEnded] = useState(false);
    const sound = useSoundWithNextPress();
    const { uiState } = useSyncedObservables({
      allArePlayable$: observables$.playable,
      allAreComplete$: observables$.completed,
      // Only records the end, because the videos may finish while the scene is covered. The move
      // itself depends on isDone.
      onAllComplete: () => setHasEnded(true),
      refs: [small.ref, main.ref],
      isPaused: isPaused || !isInFront,
      play: sound.play,
    });

    // The value of cancelledMoves at the last move. It starts at -1, which no count can equal, so
    // the first move passes.
    const movedAfter = useRef(-1);
    const leave = useCallback(
      (move: Move, isAutomatic: boolean) => {
        // With a count of 0, the first press stores 0 and moves, and a second one finds 0 and
        // stops here. If the carousel cancels the move, the count becomes 1 and the next press
        // passes.
        if (movedAfter.current === cancelledMoves) return;
        // Set in a ref before the move, so that a second press is blocked even before the next
        // render.
        movedAfter.current = cancelledMoves;
        move(isAutomatic);
      },
      [cancelledMoves],
    );
    const goBack = useCallback(() => leave(onBackPress, false), [leave, onBackPress]);
    const goForward = useCallback(() => leave(onForwardPress, false), [leave, onForwardPress]);
    // The user has not seen the end while another page or app covers the scene.
    const isDone = hasEnded && isInFront && autoProgress;
    // An effect event sees the latest callbacks without being a dependency, so a new
    // onForwardPress does not run the effect again.
    const moveOn = useEffectEvent(() => leave(onForwardPress, true));
    // Runs when isDone changes. If an automatic move is cancelled while the scene stays in front,
    // isDone stays true and the move is not repeated, but the arrows work again.
    useEffect(() => {
      if (isDone) moveOn();
    }, [isDone]);

    const pressFilm = useCallback(() => {
      // A press that isForSound claims leaves the pause state alone. The updater form makes two
      // quick presses toggle twice.
      if (!sound.isForSound()) setIsPaused((was) => !was);
    }, [sound]);
    const pressLabel = isPaused ? 'Play' : 'Pause';
    // Shared by both players, so a press on either one pauses or resumes the whole scene.
    const film = { uiState, pressLabel, onVideoPress: pressFilm, progressUpdateIntervalMillis: REPORT_INTERVAL };
    // Keeps the source object the same across renders, so it changes only with the URL.
    const mainSource = useMemo(() => ({ uri: mainUrl }), [mainUrl]);
    const smallSource = useMemo(() => ({ uri: smallUrl }), [smallUrl]);

    // This height sizes the component above the panel and places the small video. With a window of
    // 800 and a panel of 200, its top is 800 - 200 - 99 = 501. Before the measurement the height 0
    // gives top 0, which keeps the video invisible.
    const [{ height: panelHeight }, measurePanel] = useOnLayoutMeasurements();
    const { height } = useWindowDimensions();
    return (
      <View style={styles.page}>
        <View style={styles.page}>
          {mainUrl && (
            <VideoV2
              {...film}
              videoRef={main.ref}
              source={mainSource}
              isMuted={isSmall}
              onPlaybackStatusUpdate={main.handlePlaybackStatusUpdate}
            />
          )}
          {video.mode === 'pip-with-component' && (
            <SceneComponent Component={Component} panelHeight={panelHeight} center={sceneProps.centerImage} />
          )}
        </View>
        <AnnotationContainer onLayout={measurePanel}>
          {video.annotations.length > 0 && (
            <>
              <Spacer.V spacing={4} />
              <TextContainer>
                <SyncedAnnotation percentWatched$={narrator.percentWatched$} annotations={video.annotations} />
              </TextContainer>
              <Spacer.V spacing={4} />
            </>
          )}
          <SceneControls
            percentWatched$={narrator.percentWatched$}
            isLoading={uiState === 'Loading'}
            count={`${index + 1} / ${pages.length}`}
            onBack={goBack}
            onForward={goForward}
          />
        </AnnotationContainer>
        {isSmall && (
          <PipVideoContainer top={panelHeight && height - panelHeight - ANNOTATION_PIP_OFFSET} left={15}>
            {smallUrl && (
              <VideoV2
                {...film}
                videoRef={small.ref}
                source={smallSource}
                onPlaybackStatusUpdate={small.handlePlaybackStatusUpdate}
              />
            )}
          </PipVideoContainer>
        )}
        <ThemeContext.DynamicProvider mode={colorMode} inverseTheme>
          <SceneHeader onExitPress={onExitPress} onSharePress={onSharePress} />
        </ThemeContext.DynamicProvider>
      </View>
    );
  },
);

/**
 * Used for the page and for the area inside it, which takes the height that the panel leaves.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
