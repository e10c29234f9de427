import { useEffect, useEffectEvent } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';

const FRESH_FOR = 5 * 60_000;

const begin = () => ({ answeredAt: Date.now() });

/** Refetches the Inbox on a return after more than five minutes: the tab never unmounts. */
export const useRefreshInbox = () => {
  const [, remember, read] = usePageMemory(begin, { key: 'answers' });
  useRefreshWhenShown(async () => {
    if (Date.now() - read().answeredAt <= FRESH_FOR) return;
    await refetchActive('HomeNotifications', 'AskVelorFeed', 'PortfolioUpdates');
    remember({ answeredAt: Date.now() });
  });
  // The tab mounts and sends its queries before anybody opens it, so their age counts from the mount.
  const rememberMount = useEffectEvent(() => remember({}));
  useEffect(() => rememberMount(), []);
};
