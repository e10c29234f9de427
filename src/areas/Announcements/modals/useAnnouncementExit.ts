import { useCallback, useRef } from 'react';

import { useStore } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { exitFeatureAnnouncement, featureAnnouncementSelector } from '../shared/featureAnnouncement';

type Exit = {
  /** Closes the modal's page. */
  onExit: () => void;
  /** Runs before the modal's own announcement ends. */
  tell?: () => void;
};

/**
 * Closes an announcement's modal, and ends the announcement if it is the modal's own. What lies beneath stays as it was:
 * a link can open the modal over a deposit. Only the first call counts: a query that fails late must not lead away whoever
 * has gone on.
 */
export const useAnnouncementExit = (
  isMine: (announcement: FeatureAnnouncement | null) => boolean,
  { onExit, tell }: Exit,
) => {
  const { dispatch, getState } = useStore();
  const hasExited = useRef(false);
  return useCallback(() => {
    if (hasExited.current) return;
    hasExited.current = true;
    if (isMine(featureAnnouncementSelector(getState()))) {
      tell?.();
      dispatch(exitFeatureAnnouncement());
    }
    onExit();
  }, [dispatch, getState, isMine, onExit, tell]);
};
