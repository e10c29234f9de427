import { useState } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useAppConfigHomeBannerQueryQuery } from '../../../graphql/generated/operations';
import { NativeHomeBanner } from './NativeHomeBanner';
import { PortfolioPromptsMap } from './portfolioPrompts';
import { YieldboxHomeBanner } from './YieldboxHomeBanner';

/** The one banner that the service switches on for this investor. */
export const AppConfigHomeBannerHandler = () => {
  const [dismissedId, setDismissedId] = useState<string>();
  const trackEvent = useTrackEvent();
  const user = useAppConfigHomeBannerQueryQuery().data?.user;
  const { bannerId, enabled } = user?.appConfig?.homeBanner ?? {};
  if (!enabled || !bannerId || bannerId === dismissedId) return null;
  if (bannerId !== PortfolioPromptsMap.YIELDBOX_HOME_BANNER) return <NativeHomeBanner apiData={user} />;
  const dismiss = () => {
    void trackEvent('dismiss-banner', { bannerId });
    setDismissedId(bannerId);
  };
  return <YieldboxHomeBanner bannerId={bannerId} dismiss={dismiss} />;
};
