import { useCallback, useRef } from 'react';

import { useStore } from '../../../core/store/hooks';
import type { FeatureAnnouncement } from '../../../core/user/userState';
import { exitFeatureAnnouncement, featureAnnouncementSelector } from '../shared/featureAnnouncement';

type Exit = {
  /** Closes the modal's page. */
  onExit: () => void;
  /** Runs before the modal's own announcement ends. */
  trackExit?: () => void;
};

/**
 * Closes a modal, and ends the current announcement if it belongs to the modal. Leaves the page below as it is, because
 * a link can open the modal over a deposit. Ignores further calls, such as one by a query that fails late.
 */
export const useAnnouncementExit = (
  isMine: (announcement: FeatureAnnouncement | null) => boolean,
  { onExit, trackExit }: Exit,
) => {
  const { dispatch, getState } = useStore();
  const hasExited = useRef(false);
  return useCallback(() => {
    if (hasExited.current) return;
    hasExited.current = true;
    if (isMine(featureAnnouncementSelector(getState()))) {
      trackExit?.();
      dispatch(exitFeatureAnnouncement());
    }
    onExit();
  }, [dispatch, getState, isMine, onExit, trackExit]);
};
