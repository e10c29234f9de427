import type { FilmStatus } from '../../../../platform/Film.types';
import { INITIAL_SMART_VIDEO_STATE, toSmartVideoState } from './smartVideo';

type Loaded = Extract<FilmStatus, { isLoaded: true }>;

const at = (status: Partial<Loaded>, previous: Partial<typeof INITIAL_SMART_VIDEO_STATE> = {}) =>
  toSmartVideoState(
    {
      isLoaded: true,
      isPlaying: false,
      isBuffering: false,
      didJustFinish: false,
      shouldPlay: false,
      positionMillis: 0,
      ...status,
    },
    { ...INITIAL_SMART_VIDEO_STATE, ...previous },
  );

test.each([
  [{ durationMillis: 3000, playableDurationMillis: 299 }, false],
  [{ durationMillis: 3000, playableDurationMillis: 300 }, true],
  [{ durationMillis: 60_000, playableDurationMillis: 499 }, false],
  [{ durationMillis: 60_000, playableDurationMillis: 500 }, true],
  [{ isBuffering: true }, false],
  [{ isBuffering: false }, true],
])('a video with %j can start: %s', (status, canBegin) => expect(at(status).hasPlayableAmountLoaded).toBe(canBegin));

test('the watched part and the remaining time are rounded, and 0 without a duration', () => {
  expect(at({ positionMillis: 20_000, durationMillis: 30_000 })).toMatchObject({
    percentWatched: 0.67,
    remainingMillis: 10_000,
  });
  expect(at({ positionMillis: 125, durationMillis: 1000 }).percentWatched).toBe(0.13);
  expect(at({ positionMillis: 125 })).toMatchObject({ percentWatched: 0, remainingMillis: 0 });
});

test('a video counts as ended until it plays again, and an error changes nothing', () => {
  const ended = at({ didJustFinish: true });
  expect(ended.hasEnded).toBe(true);
  expect(at({}, ended).hasEnded).toBe(true);
  expect(at({ isPlaying: true }, ended).hasEnded).toBe(false);
  expect(toSmartVideoState({ isLoaded: false, error: 'lost' }, ended)).toBe(ended);
});
