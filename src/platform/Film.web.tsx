import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { FilmPlayer, FilmProps, FilmStatus } from './Film.types';
import { createFilmReports } from './filmReports';

const toMillis = (seconds: number) => (Number.isFinite(seconds) ? seconds * 1000 : undefined);

/** End of the buffered part at the current position, in milliseconds. */
const bufferedUntil = ({ buffered, currentTime }: HTMLVideoElement) => {
  for (let part = 0; part < buffered.length; part += 1) {
    if (buffered.start(part) <= currentTime && currentTime <= buffered.end(part)) return buffered.end(part) * 1000;
  }
  return 0;
};

const statusOf = (video: HTMLVideoElement, didJustFinish: boolean): FilmStatus => {
  const canGoOn = video.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA;
  return {
    isLoaded: true,
    isPlaying: !video.paused && !video.ended && canGoOn,
    isBuffering: !video.ended && !canGoOn,
    didJustFinish,
    shouldPlay: !video.paused,
    positionMillis: video.currentTime * 1000,
    durationMillis: toMillis(video.duration),
    playableDurationMillis: bufferedUntil(video),
  };
};

/** Seconds left when seeking to the end: at the exact end, the browser never reports that the video has ended. */
const LAST_MOMENT = 0.1;

const commandsOf = (video: HTMLVideoElement): Omit<FilmPlayer, 'setOnStatus'> => {
  const goTo = (millis: number) => {
    const end = Number.isFinite(video.duration) ? video.duration - LAST_MOMENT : Infinity;
    video.currentTime = Math.max(Math.min(millis / 1000, end), 0);
  };
  const play = () => video.play();
  const pause = async () => video.pause();
  return {
    play,
    pause,
    replay: () => {
      goTo(0);
      return play();
    },
    stop: async () => {
      video.pause();
      goTo(0);
    },
    setMuted: async (isMuted) => {
      video.muted = isMuted;
    },
    setStatus: async ({ positionMillis, shouldPlay }) => {
      if (positionMillis !== undefined) goTo(positionMillis);
      if (shouldPlay !== undefined) await (shouldPlay ? play() : pause());
    },
    load: (url, { shouldPlay = false } = {}) =>
      new Promise((resolve, reject) => {
        video.addEventListener('loadeddata', () => resolve(), { once: true });
        video.addEventListener('error', () => reject(new Error(video.error?.message)), { once: true });
        video.autoplay = shouldPlay;
        video.src = url;
      }),
    unload: async () => {
      video.removeAttribute('src');
      video.load();
    },
  };
};

const showCaptions = ({ textTracks: [captions] }: HTMLVideoElement) => {
  if (captions) captions.mode = 'showing';
};

/** Video with captions if available, without controls. Fills its parent. */
export const Film = ({
  url,
  isLooping = false,
  isMuted = false,
  resizeMode = 'cover',
  progressUpdateIntervalMillis = 500,
  onStatus,
  ref,
}: FilmProps) => {
  const element = useRef<HTMLVideoElement>(null);
  const hasLoaded = useRef(false);
  const [reports] = useState(createFilmReports);
  const [isRunning, setIsRunning] = useState(false);

  const notify = (status: FilmStatus) => reports.notify(onStatus, status);
  const report = (didJustFinish = false) => {
    const video = element.current;
    if (video) notify(hasLoaded.current ? statusOf(video, didJustFinish) : { isLoaded: false });
  };
  const reportNow = () => report();
  const run = (isOn: boolean) => () => {
    setIsRunning(isOn);
    report();
  };

  useImperativeHandle(ref, (): FilmPlayer => ({ ...commandsOf(element.current!), setOnStatus: reports.setOnStatus }), [
    reports,
  ]);
  const tick = useEffectEvent(reportNow);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => tick(), progressUpdateIntervalMillis);
    return () => clearInterval(timer);
  }, [isRunning, progressUpdateIntervalMillis]);

  return (
    // Captions are part of the video file.
    <video
      ref={element}
      src={url || undefined}
      muted={isMuted}
      playsInline
      preload="auto"
      disablePictureInPicture
      onLoadStart={reportNow}
      onEmptied={() => {
        hasLoaded.current = false;
      }}
      onLoadedData={({ currentTarget }) => {
        hasLoaded.current = true;
        showCaptions(currentTarget);
        report();
      }}
      onProgress={reportNow}
      onCanPlay={reportNow}
      onPlaying={run(true)}
      onWaiting={reportNow}
      onSeeked={reportNow}
      onPause={run(false)}
      onEnded={({ currentTarget }) => {
        // With the `loop` attribute, the browser would not report the end.
        report(true);
        if (isLooping) void currentTarget.play();
      }}
      onError={({ currentTarget }) => notify({ isLoaded: false, error: currentTarget.error?.message || 'unknown' })}
      // Without an explicit size, browsers keep a video at its own size.
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
    />
  );
};
