import { useEffect } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { ENABLE_CONTENT_ON_HOME_V2, ENABLE_REFERRALS_SECTION_CONTENT, type FlagKey } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';

const makeUseFlag = (flagName: FlagKey) => () => {
  const trackEvent = useTrackEvent();
  const value = useFeatureFlag(flagName, false);
  useEffect(() => void trackEvent('feature-flag-exposure-native', { flagName, value }), [trackEvent, value]);
  return { value, loading: false };
};

export const useShouldShowContentOnHomeV2 = makeUseFlag(ENABLE_CONTENT_ON_HOME_V2);
export const useShouldShowReferralsSection = makeUseFlag(ENABLE_REFERRALS_SECTION_CONTENT);
