import type { Ref } from 'react';

export type FilmStatus =
  | { isLoaded: false; error?: string }
  | {
      isLoaded: true;
      isPlaying: boolean;
      isBuffering: boolean;
      /** True in exactly one report each time the video ends. */
      didJustFinish: boolean;
      /** Whether it plays, or will as soon as it can. */
      shouldPlay: boolean;
      positionMillis: number;
      /** Undefined until it is known. */
      durationMillis?: number;
      playableDurationMillis?: number;
    };

/** Promises resolve once the player has run the command, and reject if it isn't allowed. */
export interface FilmPlayer {
  /** Restarts a video that has ended. */
  play: () => Promise<void>;
  pause: () => Promise<void>;
  replay: () => Promise<void>;
  /** Pauses at the start. */
  stop: () => Promise<void>;
  setMuted: (isMuted: boolean) => Promise<void>;
  setStatus: (wanted: { positionMillis?: number; shouldPlay?: boolean }) => Promise<void>;
  load: (url: string, wanted?: { shouldPlay?: boolean }) => Promise<void>;
  unload: () => Promise<void>;
  /** Replaces the component's `onStatus`; null stops all reports. */
  setOnStatus: (onStatus: ((status: FilmStatus) => void) | null) => void;
}

export type FilmProps = {
  url?: string;
  isLooping?: boolean;
  isMuted?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** Interval between progress reports during playback. */
  progressUpdateIntervalMillis?: number;
  onStatus?: (status: FilmStatus) => void;
  ref?: Ref<FilmPlayer>;
};
