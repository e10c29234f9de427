import { trackEvent } from '../../../core/analytics/facade';

type Chapter = { chapterId: string; chapterName: string };
type Timed = { duration: number };

export const trackMagicMomentChapterEntered = (properties: Chapter) =>
  trackEvent('magic-moment-chapter-entered', properties);

export const trackMagicMomentChapterSceneViewed = (
  properties: Chapter & Timed & { sceneName: string; index: number; advancedPrematurely: boolean },
) => trackEvent('magic-moment-scene-view', properties);

export const trackMagicMomentChapterExited = (properties: Chapter & Timed & { index: number }) =>
  trackEvent('magic-moment-chapter-exited', properties);

export const trackMagicMomentChapterCompleted = (properties: Chapter & Timed) =>
  trackEvent('magic-moment-chapter-completed', properties);

export const trackMagicMomentTourCompleted = () => trackEvent('magic-moment-tour-completed');
