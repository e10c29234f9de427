/*
 * Supplies everything a portfolio updates feed needs: filter pills, the current selection, list
 * items and loading state. The selection feeds the query variables, so choosing a pill requests
 * other content, while the pills themselves come from the strategies in the response.
 */
import { useMemo } from 'react';

import type { StoreState } from '../../../core/store/types';
import { getUserSelector, useIsUserFunded } from '../../../core/user/selectors';
import { usePortfolioUpdatesQuery } from '../../../graphql/generated/operations';
import { toFeedItems } from '../shared/feed/toFeedItems';
import { useFilter } from './useFilter';
import { useLastKnown } from './useLastKnown';

const PORTFOLIO = { id: 'portfolio', name: 'My Portfolio' };
const ALL = { id: '', name: 'All' };

/**
 * Picks the first selection from the store: with a firstInvestedAt the query starts with
 * 'portfolio', without one it starts with the empty id of All.
 */
const begin = (state: StoreState) => ({ chosen: getUserSelector(state)?.firstInvestedAt ? PORTFOLIO.id : ALL.id });

type Options = Pick<NonNullable<Parameters<typeof usePortfolioUpdatesQuery>[0]>, 'fetchPolicy'>;

/** Content about strategies from the last thirty days, with the strategies as filters. */
export const usePortfolioUpdates = (options?: Options) => {
  const isFunded = useIsUserFunded();
  const { chosen = ALL.id, onFilterChange, feedRef } = useFilter(begin, false);
  const { data, loading } = usePortfolioUpdatesQuery({
    ...options,
    variables: { lookBackPeriod: 'THIRTY_DAYS', strategyKey: chosen },
  });
  const content = data?.portfolioUpdates?.content;
  // A failed request for a newly chosen strategy brings no identifiers. Keeping the last ones
  // leaves the pills in place, so the investor can still switch back.
  const strategies = useLastKnown(data?.portfolioUpdates?.strategyIdentifiers);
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
