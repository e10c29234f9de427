/*
 * Defines the stored progress of the tour, creates a fresh record, and turns unknown stored data
 * back into a typed one. Reading either rejects the record as a whole or repairs it part by part,
 * with a fresh record supplying the replacement chapters and start time.
 */
import { isJsonObject } from '../../../utils/json';
import { CHAPTER_KEYS, type ChapterId } from './chapters';

/**
 * Raising this makes readProgress return undefined for stored records with a lower number.
 */
const VERSION = 2;

const statuses = ['locked', 'in-progress', 'completed'] as const;

export type ChapterProgress = {
  /** Page on which the chapter resumes. */
  lastViewedIndex: number;
  /** Stays true once the chapter has been completed. */
  complete: boolean;
  status: (typeof statuses)[number];
};

/** Progress of the tour, stored on this device. */
export type TourProgress = {
  completedAll: boolean;
  chapters: Record<ChapterId, ChapterProgress>;
  /**
   * Milliseconds since the epoch, or null while there is no completion time.
   */
  completedTourAt: number | null;
  initializedAt: number;
  version: number;
};

/**
 * Only the first of CHAPTER_KEYS starts as 'in-progress', so the order of that list decides where
 * a new tour begins.
 */
const getInitialChapterProgressStates = () =>
  Object.fromEntries(
    CHAPTER_KEYS.map((chapterId, index) => [
      chapterId,
      { lastViewedIndex: 0, complete: false, status: index ? 'locked' : 'in-progress' },
    ]),
  ) as TourProgress['chapters'];

export const getInitialProgressState = (): TourProgress => ({
  completedAll: false,
  chapters: getInitialChapterProgressStates(),
  completedTourAt: null,
  initializedAt: Date.now(),
  version: VERSION,
});

/**
 * A missing chapter or unknown status gives the initial chapter. Otherwise the stored fields are
 * kept and at most the index is replaced.
 */
const readChapter = (stored: unknown, initial: ChapterProgress) => {
  if (!isJsonObject(stored) || !statuses.some((status) => status === stored.status)) return initial;
  const { lastViewedIndex } = stored;
  // Number.isInteger is false for anything but a number, so "2", 1.5 and -1 each lead to index 0.
  const isIndex = Number.isInteger(lastViewedIndex) && Number(lastViewedIndex) >= 0;
  return { ...stored, lastViewedIndex: isIndex ? lastViewedIndex : 0 } as ChapterProgress;
};

/** Reads the stored progress, and resets damaged parts. Undefined if it has another format or an older version. */
export const readProgress = (stored: unknown): TourProgress | undefined => {
  if (!isJsonObject(stored) || !isJsonObject(stored.chapters) || Number(stored.version) < VERSION) return undefined;
  const initial = getInitialProgressState();
  const { chapters, completedTourAt, initializedAt } = stored;
  const read = CHAPTER_KEYS.map((chapterId) => [
    chapterId,
    readChapter(chapters[chapterId], initial.chapters[chapterId]),
  ]);
  // Stored chapters with keys outside CHAPTER_KEYS are kept. The checked chapters are spread last,
  // so they replace their stored versions.
  return {
    ...(stored as TourProgress),
    chapters: { ...chapters, ...Object.fromEntries(read) } as TourProgress['chapters'],
    completedTourAt: typeof completedTourAt === 'number' ? completedTourAt : null,
    initializedAt: typeof initializedAt === 'number' ? initializedAt : initial.initializedAt,
  };
};
