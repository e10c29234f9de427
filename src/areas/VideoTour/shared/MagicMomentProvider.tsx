import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import { useUser, useUserName } from '../../../core/user/selectors';
import { getMagicMomentChapters } from '../MagicMoment/chapters';
import { mayShowChecklist } from '../MagicMoment/mayShowChecklist';
import { trackMagicMomentChapterEntered } from '../MagicMoment/tracking';
import { useMagicMomentProgress } from '../MagicMoment/useMagicMomentProgress';
import { MagicMomentContext } from './chapters';

const NO_CHAPTER = { chapterId: null as string | null, initialIndex: 0 };

/** Holds the state of the guided tour while the app runs. */
export const MagicMomentProvider = ({ children }: PropsWithChildren) => {
  const dispatch = useDispatch();
  const user = useUser();
  const name = useUserName() ?? '';
  const { progress, ...holder } = useMagicMomentProgress();
  const { getChapterProgress, saveToStorage, updateChapterProgress, setTourComplete, unlockChapter, completeChapter } =
    holder;
  const chapters = useMemo(() => getMagicMomentChapters({ name }), [name]);

  const [current, setCurrent] = useState(NO_CHAPTER);
  const isSignedIn = user !== null;
  if (!isSignedIn && current !== NO_CHAPTER) setCurrent(NO_CHAPTER);
  useEffect(() => {
    if (!isSignedIn) void saveToStorage();
  }, [isSignedIn, saveToStorage]);

  const showChecklistModule = useMemo(() => mayShowChecklist(user?.state, progress), [user, progress]);

  const value = useMemo(() => {
    const selectChapter = (chapterId: string) => {
      const chapter = chapters.find(({ id }) => id === chapterId);
      return chapter
        ? { ...chapter, progress: progress.chapters[chapter.id], initialIndex: current.initialIndex }
        : null;
    };
    return {
      loadChapter: (chapterId: string, pageIndex?: number) => {
        const chapter = chapters.find(({ id }) => id === chapterId);
        if (!chapter) return;
        const reached = getChapterProgress(chapterId);
        if (!reached) throw new Error(`The chapter ${chapterId} has no progress`);
        const firstIndex = pageIndex ?? (reached.status === 'in-progress' ? reached.lastViewedIndex : 0);
        const hasPage = firstIndex >= 0 && firstIndex < chapter.pages.length;
        if (!hasPage) {
          generalLogger.error(
            `Called load chapter with ${pageIndex ?? null}, but Chapter ${chapterId} only has ${chapter.pages.length} pages.`,
          );
        }
        setCurrent({ chapterId, initialIndex: hasPage ? firstIndex : 0 });
        void dispatch(trackMagicMomentChapterEntered({ chapterId, chapterName: chapter.name }));
      },
      selectChapter,
      selectCurrentChapter: () => (current.chapterId === null ? null : selectChapter(current.chapterId)),
      updateChapterProgress,
      saveProgressToStorage: saveToStorage,
      setTourComplete,
      unlockChapter,
      completeChapter,
      showChecklistModule,
    };
  }, [
    dispatch,
    chapters,
    progress,
    current,
    getChapterProgress,
    updateChapterProgress,
    saveToStorage,
    setTourComplete,
    unlockChapter,
    completeChapter,
    showChecklistModule,
  ]);
  return <MagicMomentContext value={value}>{children}</MagicMomentContext>;
};
