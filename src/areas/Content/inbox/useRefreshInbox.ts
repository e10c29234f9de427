import { useEffect, useEffectEvent } from 'react';

import { refetchActive } from '../../../core/graphql/refetchActive';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';

const FRESH_FOR = 5 * 60_000;

const begin = () => ({ answeredAt: Date.now() });

/** The Inbox stays drawn for as long as the app runs: whoever comes back to it later finds what is new. */
export const useRefreshInbox = () => {
  const [, remember, read] = usePageMemory(begin, { key: 'answers' });
  useRefreshWhenShown(async () => {
    if (Date.now() - read().answeredAt <= FRESH_FOR) return;
    await refetchActive('HomeNotifications', 'AskVelorFeed', 'PortfolioUpdates');
    remember({ answeredAt: Date.now() });
  });
  // The tab is drawn, and its queries sent, before anybody opens it: their age counts from here.
  const note = useEffectEvent(() => remember({}));
  useEffect(() => note(), []);
};
