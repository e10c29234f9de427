import { useEffect, useImperativeHandle, useState } from 'react';

import type { FilmPlayer, FilmProps, FilmStatus } from './Film.types';

type Loaded = Extract<FilmStatus, { isLoaded: true }>;

const makeFilm = () => {
  const command = () => jest.fn().mockResolvedValue(undefined);
  const player: jest.Mocked<FilmPlayer> = {
    play: command(),
    pause: command(),
    replay: command(),
    stop: command(),
    setMuted: command(),
    setStatus: command(),
    load: command(),
    unload: command(),
    setOnStatus: jest.fn(),
  };
  let notify: FilmProps['onStatus'];
  return {
    player,
    listen: (onStatus: FilmProps['onStatus']) => void (notify = onStatus),
    fail: (error: string) => notify?.({ isLoaded: false, error }),
    /** Reports the status of a ten-second video. */
    report: (status: Partial<Loaded> = {}) =>
      notify?.({
        isLoaded: true,
        isPlaying: false,
        isBuffering: false,
        didJustFinish: false,
        shouldPlay: false,
        positionMillis: 0,
        durationMillis: 10_000,
        playableDurationMillis: 10_000,
        ...status,
      }),
  };
};

/** Rendered videos by address. */
export const films: Record<string, ReturnType<typeof makeFilm>> = {};

/**
 * Video that tests control. Use it with `jest.mock('…/platform/Film', () =>
 * jest.requireActual('…/platform/testFilm'))`.
 */
export const Film = ({ url = '', onStatus, ref }: FilmProps) => {
  const [film] = useState(makeFilm);
  useImperativeHandle(ref, () => film.player, [film]);
  useEffect(() => {
    film.listen(onStatus);
    films[url] = film;
    return () => {
      delete films[url];
    };
  }, [film, onStatus, url]);
  return null;
};
