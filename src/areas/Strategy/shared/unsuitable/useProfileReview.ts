import { useEffect, useRef, useState } from 'react';

import { admin } from '../../../../core/accounts/admin';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';

// Analytics expects this screen name wherever the explanation is shown.
export const UNSUITABLE_SCREEN = { Screen: 'fundingV2/Confirm' };

/** State of the drawer that explains why an asset type is disabled, and its link to the investor's profile. */
export const useProfileReview = (onOpenProfileEdit: () => void) => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const [show, setShow] = useState(false);
  const [isLoadingProfiles, setLoadingProfiles] = useState(false);
  // Closing the drawer cancels the navigation that is still loading.
  const opening = useRef(0);
  useEffect(
    () => () => {
      opening.current++;
    },
    [],
  );

  const onDismiss = () => {
    opening.current++;
    setLoadingProfiles(false);
    setShow(false);
  };
  const onPressEditProfile = async () => {
    const own = ++opening.current;
    void trackEvent('tapped-unsuitable-review-profile', UNSUITABLE_SCREEN);
    setLoadingProfiles(true);
    try {
      await dispatch(admin.fetchProfiles());
    } finally {
      if (own === opening.current) setLoadingProfiles(false);
    }
    if (own !== opening.current) return;
    setShow(false);
    onOpenProfileEdit();
  };
  return {
    showDrawer: () => setShow(true),
    drawer: {
      show,
      isLoadingProfiles,
      onDismiss,
      onPressEditProfile: () => void logFailure(onPressEditProfile(), 'The profile could not be opened'),
    },
  };
};
