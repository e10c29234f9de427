import { useMemo } from 'react';

import type { StoreState } from '../../../core/store/types';
import { getUserSelector, useIsUserFunded } from '../../../core/user/selectors';
import { usePortfolioUpdatesQuery } from '../../../graphql/generated/operations';
import { toFeedItems } from '../shared/feed/toFeedItems';
import { useFilter } from './useFilter';
import { useNewest } from './useNewest';

const PORTFOLIO = { id: 'portfolio', name: 'My Portfolio' };
const ALL = { id: '', name: 'All' };

const begin = (state: StoreState) => ({ chosen: getUserSelector(state)?.firstInvestedAt ? PORTFOLIO.id : ALL.id });

type Options = Pick<NonNullable<Parameters<typeof usePortfolioUpdatesQuery>[0]>, 'fetchPolicy'>;

/** What was published about strategies in the last thirty days, with the strategies to choose from. */
export const usePortfolioUpdates = (options?: Options) => {
  const isFunded = useIsUserFunded();
  const { chosen = ALL.id, onFilterChange, feedRef } = useFilter(begin, false);
  const { data, loading } = usePortfolioUpdatesQuery({
    ...options,
    variables: { lookBackPeriod: 'THIRTY_DAYS', strategyKey: chosen },
  });
  const content = data?.portfolioUpdates?.content;
  const strategies = useNewest(data?.portfolioUpdates?.strategyIdentifiers);
  const filters = useMemo(
    () =>
      strategies
        ? [
            ...(isFunded ? [PORTFOLIO, ALL] : [ALL]),
            ...strategies.map(({ strategyKey, displayName }) => ({ id: strategyKey ?? '', name: displayName ?? '' })),
          ]
        : [],
    [isFunded, strategies],
  );
  const items = useMemo(() => (content?.length ? toFeedItems(content) : undefined), [content]);
  return { filters, selectedId: chosen, onFilterChange, feedRef, items, isLoading: loading };
};
