import { createContext, useContext } from 'react';

import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import type { Chapter } from '../MagicMoment/chapters';
import type { ChapterProgress } from '../MagicMoment/progressRecord';

export type SelectedChapter = Chapter & { progress: ChapterProgress; initialIndex: number };

type MagicMomentValue = {
  /** Selects a chapter. Starts at the given page, or where the chapter was left. */
  loadChapter: (chapterId: string, pageIndex?: number) => void;
  selectChapter: (chapterId: string) => SelectedChapter | null;
  selectCurrentChapter: () => SelectedChapter | null;
  updateChapterProgress: (chapterId: string, fields: Partial<ChapterProgress>) => void;
  saveProgressToStorage: () => Promise<unknown>;
  setTourComplete: () => void;
  unlockChapter: (chapterId: string) => void;
  completeChapter: (chapterId: string) => void;
  showChecklistModule: boolean;
};

export const MagicMomentContext = createContext<MagicMomentValue | null>(null);

export const useMagicMomentContext = () => {
  const value = useContext(MagicMomentContext);
  if (!value) throw new Error('This hook only works inside the guided tour');
  return value;
};

/** The chapter with the given id, or the current one. Null for an unknown id. */
export const useMagicMomentChapter = (chapterId?: string) => {
  const tour = useMagicMomentContext();
  return {
    chapter: chapterId === undefined ? tour.selectCurrentChapter() : tour.selectChapter(chapterId),
    loadChapter: tour.loadChapter,
    updateProgress: tour.updateChapterProgress,
    saveProgress: tour.saveProgressToStorage,
    setTourComplete: tour.setTourComplete,
    unlockChapter: tour.unlockChapter,
    completeChapter: tour.completeChapter,
  };
};

export const useGoToMagicMomentChapter = () => {
  const { loadChapter } = useMagicMomentContext();
  const dispatch = useDispatch();
  return (chapterId: string, pageIndex?: number) => {
    try {
      loadChapter(chapterId, pageIndex);
    } catch (error) {
      generalLogger.error('Error loading chapter: ', error);
      return;
    }
    dispatch(goto('MagicMoment/ChapterViewer'));
  };
};
