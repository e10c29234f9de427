type Chapter = { progress: { status: string } };

/** A chapter of the guided tour; null for an id that it does not have. */
export const useMagicMomentChapter = (_chapterId: string): { chapter: Chapter | null } => ({ chapter: null });

export const useGoToMagicMomentChapter = () => (_chapterId: string) => {};
