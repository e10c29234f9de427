import { memo } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useAppConfigHomeBannerQueryQuery } from '../../../graphql/generated/operations';
import { NativeHomeBanner } from './NativeHomeBanner';
import { PortfolioPromptsMap } from './portfolioPrompts';
import { YieldboxHomeBanner } from './YieldboxHomeBanner';

/** The one banner that the service switches on for this investor. */
export const AppConfigHomeBannerHandler = memo(() => {
  const trackEvent = useTrackEvent();
  const user = useAppConfigHomeBannerQueryQuery().data?.user;
  const { bannerId, enabled } = user?.appConfig?.homeBanner ?? {};
  if (!enabled || !bannerId) return null;
  if (bannerId !== PortfolioPromptsMap.YIELDBOX_HOME_BANNER) return <NativeHomeBanner apiData={user} />;
  return <YieldboxHomeBanner bannerId={bannerId} dismiss={() => void trackEvent('dismiss-banner', { bannerId })} />;
});
