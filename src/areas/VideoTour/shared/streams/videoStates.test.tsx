import { act, renderHook } from '@testing-library/react-native';

import { render } from '../../../../design/testing/render';
import type { FilmStatus } from '../../../../platform/Film.types';
import { Film, films } from '../../../../platform/testFilm';
import type { VideoStatus } from '../videoStatus';
import { getNextState, type PlayerState, INITIAL_STATE } from './useControlledVideoStatusV2';
import { useSyncedVideoStates } from './useSyncedVideoStates';
import { useVideoLoader } from './useVideoLoader';

const idle = { isLoaded: true, isPlaying: false, isBuffering: false, didJustFinish: false } as FilmStatus;
const playing = { ...idle, isPlaying: true } as FilmStatus;
const buffering = { ...idle, isBuffering: true } as FilmStatus;
const ended = { ...idle, didJustFinish: true } as FilmStatus;

type Step = [FilmStatus, VideoStatus, number?];
const loading: Step[] = [
  [{ isLoaded: false }, 'Loading'],
  [idle, 'Loading'],
  [idle, 'Ready'],
  [playing, 'Playing'],
];

test.each<[string, Step[], Parameters<typeof getNextState>[2]]>([
  ['pauses', [...loading, [idle, 'Paused'], [idle, 'Paused'], [playing, 'Playing'], [ended, 'Ended']], {}],
  [
    'waits for its data',
    [...loading, [buffering, 'Playing', 100], [buffering, 'Playing', 300], [buffering, 'Buffering', 400]],
    {},
  ],
  ['had to wait', [...loading, [buffering, 'Playing'], [idle, 'Ready'], [playing, 'Playing'], [idle, 'Paused']], {}],
  [
    'plays in the background',
    [...loading, [buffering, 'Playing', 0], [buffering, 'Playing', 900], [idle, 'Playing'], [ended, 'Playing']],
    { buffering: true, paused: true, ended: true },
  ],
])('the status of a video that %s', (_, steps, ignored) => {
  let playerState: PlayerState = INITIAL_STATE;
  for (const [status, expected, now = 0] of steps) {
    playerState = getNextState(playerState, status, ignored, now);
    expect(playerState.videoStatus).toBe(expected);
  }
});

test('videos with one set of controls start together, and wait for each other', async () => {
  await render(
    <>
      <Film url="one" />
      <Film url="two" />
    </>,
  );
  const players = [films.one!.player, films.two!.player];
  const videoRefs = players.map((current) => ({ current }));
  const onAllVideosComplete = jest.fn();
  const inStates = (...statuses: VideoStatus[]) => ({
    videoStates: statuses.map((playbackStatus, index) => ({
      playbackStatus,
      ref: videoRefs[index]!,
      hasFullyLoaded: true,
    })),
    initialUIStatus: 'Loading' as const,
    videoRefs,
    onAllVideosComplete,
  });
  const { result, rerender } = await renderHook(useSyncedVideoStates, { initialProps: inStates('Ready', 'Loading') });
  expect(players[0]!.play).not.toHaveBeenCalled();
  await rerender(inStates('Ready', 'Ready'));
  for (const { play } of players) expect(play).toHaveBeenCalledTimes(1);
  await rerender(inStates('Playing', 'Buffering'));
  expect(result.current.state.uiState).toBe('Buffering');
  for (const { pause } of players) expect(pause).toHaveBeenCalledTimes(1);
  await rerender(inStates('Ended', 'Paused'));
  await act(async () => result.current.onPlayPress());
  for (const { replay } of players) expect(replay).toHaveBeenCalledTimes(1);
  await rerender(inStates('Ended', 'Ended'));
  expect(onAllVideosComplete).toHaveBeenCalledTimes(1);
});

test('a second video is loaded only after the first is unloaded', async () => {
  const { result } = await renderHook(() => useVideoLoader());
  await render(<Film ref={result.current.videoRef} />);
  const { player } = films['']!;
  await act(async () => result.current.startVideoLoad('one'));
  await act(async () => result.current.startVideoLoad('two'));
  expect(player.load.mock.calls).toEqual([['one', { shouldPlay: true }]]);
  const sendStatus = player.setOnStatus.mock.lastCall![0]!;
  await act(async () => sendStatus({ ...idle, positionMillis: 1000, durationMillis: 3000 } as FilmStatus));
  expect(result.current).toMatchObject({ percentWatched: 33, isPaused: true, isComplete: false });
  await act(async () => result.current.unload());
  await act(async () => result.current.startVideoLoad('two'));
  expect(player.load).toHaveBeenCalledTimes(2);
});
