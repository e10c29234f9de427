export const MagicMomentFeedbackModal = async () =>
  (await import('./MagicMoment/closing/feedback')).MagicMomentFeedbackModal;
export const IntroTour = () => import('./MagicMoment/IntroTour');
export const ChapterViewer = () => import('./MagicMoment/ChapterViewer');
export const FullScreenVideo = () => import('./FullScreenVideo');
export const ControlledVideo = () => import('./shared/players/ControlledVideo');
export const PlayButtonChip = () => import('./shared/PlayButtonChip');
