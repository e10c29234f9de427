import { useEffect, useState } from 'react';

import { admin } from '../../../../core/accounts/admin';
import { useTrackEvent } from '../../../../core/analytics/facade';
import { createLatestRequest } from '../../../../core/overlappingRequests';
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
  const [openings] = useState(createLatestRequest);
  useEffect(() => () => void openings.begin(), [openings]);

  const onDismiss = () => {
    openings.begin();
    setLoadingProfiles(false);
    setShow(false);
  };
  const onPressEditProfile = async () => {
    const isLatest = openings.begin();
    void trackEvent('tapped-unsuitable-review-profile', UNSUITABLE_SCREEN);
    setLoadingProfiles(true);
    try {
      await dispatch(admin.fetchProfiles());
    } finally {
      if (isLatest()) setLoadingProfiles(false);
    }
    if (!isLatest()) return;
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
