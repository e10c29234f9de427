import type { Ref } from 'react';

export type FilmStatus =
  | { isLoaded: false; error?: string }
  | {
      isLoaded: true;
      isPlaying: boolean;
      isBuffering: boolean;
      /** In one report for each time that the film reaches its end. */
      didJustFinish: boolean;
      /** Whether it plays as soon as it can. */
      shouldPlay: boolean;
      positionMillis: number;
      /** Missing until it is known. */
      durationMillis?: number;
      playableDurationMillis?: number;
    };

/** Its promises are kept once the player has done it, and broken where it may not. */
export interface FilmPlayer {
  /** From the start again when the film has ended. */
  play: () => Promise<void>;
  pause: () => Promise<void>;
  replay: () => Promise<void>;
  /** Back to the start, where it waits. */
  stop: () => Promise<void>;
  setMuted: (isMuted: boolean) => Promise<void>;
  setStatus: (wanted: { positionMillis?: number; shouldPlay?: boolean }) => Promise<void>;
  load: (url: string, wanted?: { shouldPlay?: boolean }) => Promise<void>;
  unload: () => Promise<void>;
  /** Takes the place of the component's `onStatus`; null ends all reports. */
  setOnStatus: (onStatus: ((status: FilmStatus) => void) | null) => void;
}

export type FilmProps = {
  url?: string;
  /** Begins again when it ends. */
  isLooping?: boolean;
  isMuted?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** Milliseconds between two reports while it plays. */
  progressUpdateIntervalMillis?: number;
  onStatus?: (status: FilmStatus) => void;
  ref?: Ref<FilmPlayer>;
};
