/*
 * Shows the holdings that moved most within a day: a heading with help, the date of the figures, a
 * carousel of two cards and the entry to the hub. The movers query fills the cards and their help,
 * while the hub query supplies just the date. Both load independently, so the date and the
 * carousel have separate placeholders. The title of the card in view is kept as state here,
 * because the help above the carousel has to match that card. One shared refresh reloads both
 * queries.
 */
import { memo, useCallback, useEffect, useRef, useState } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { logFailure } from '../../../core/store/logFailure';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useAnimatedArrival } from '../../../design/widgets/animations/useAnimatedArrival';
import { Divider } from '../../../design/widgets/basics/Divider';
import { useRegisterRefreshableComponent } from '../../../design/widgets/page/refreshContext';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useHoldingsHubQuery } from '../hub/useHoldingsHubQuery';
import { AsOfDateComponent, AsOfDateLoader } from '../shared/AsOfDateComponent';
import { HoldingsHubEntry } from './HoldingsHubEntry';
import { MAX_MOVERS } from './measures';
import { TopMoversCarousel, type MoversTitle } from './TopMoversCarousel';
import { TopMoversCarouselLoader } from './TopMoversCarouselLoader';
import { TopMoversHelpInfo } from './TopMoversHelpInfo';

/**
 * The limit of 5 in both parts has to agree with MAX_MOVERS, from which the placeholder takes its
 * height. With a higher limit, full cards would be taller than the space held for them.
 */
const TopMoversQuery = graphql(`
  query TopMovers {
    user {
      id
      _CACHE_ID
      topGainers: holdingsPrototype(limit: 5, sort: { sortBy: PERFORMANCE_ASC, sortKey: ONE_DAY }) {
        _CACHE_ID
        topMoversHelpInfo {
          ...TopMoversHelpInfo_Fragment
        }
        ...TopMoversCard_MoversFragment
      }
      topLosers: holdingsPrototype(limit: 5, sort: { sortBy: PERFORMANCE_DESC, sortKey: ONE_DAY }) {
        _CACHE_ID
        topMoversHelpInfo {
          ...TopMoversHelpInfo_Fragment
        }
        ...TopMoversCard_MoversFragment
      }
    }
  }
`);

/** Data from an earlier request stays visible when a refresh fails. */
const isMissing = ({ data, error }: { data?: unknown; error?: unknown }) => !data && Boolean(error);

/** Refetches the movers when the hub's date changes: both are shown under that date. */
const useRefreshWithDate = (date: string | null | undefined, refetch: () => Promise<unknown>) => {
  const known = useRef(date);
  useEffect(() => {
    // Refetches only between two known dates, such as from Monday's to Tuesday's. The first date
    // to arrive finds the ref empty and is merely stored, since the first load of the movers is
    // already under way. A date that goes missing empties the ref, so the next one counts as a
    // first date again.
    if (known.current && date && known.current !== date) void logFailure(refetch());
    known.current = date;
  }, [date, refetch]);
};

type TopMoversProps = {
  withBottomDivider?: boolean;
  /** Whether the investor holds anything besides cash. */
  hasHoldings?: boolean;
};

export const TopMovers = memo(({ withBottomDivider, hasHoldings = true }: TopMoversProps) => {
  const movers = useQuery(TopMoversQuery, { fetchPolicy: 'cache-and-network' });
  const hub = useHoldingsHubQuery();
  const [titleInView, setTitleInView] = useState<MoversTitle>('Top Movers');
  const { refetch: refetchMovers } = movers;
  const { refetch: refetchHub } = hub;
  // Depends on the two refetch functions and not on the query results, which change as data
  // arrives. The callback thus keeps its identity for the two hooks that receive it.
  const refresh = useCallback(() => Promise.all([refetchMovers(), refetchHub()]), [refetchMovers, refetchHub]);
  useRegisterRefreshableComponent('top-movers', refresh);
  useRefreshOnReturn(refresh);
  const asOfDate = hub.data?.user?.holdingsPrototype?.asOfDate;
  useRefreshWithDate(asOfDate, refetchMovers);
  const { topGainers, topLosers } = movers.data?.user ?? {};
  useAnimatedArrival(Boolean(topGainers));
  // Has to stay below the hooks, which React needs in the same order on every render. One query
  // that failed without data hides the whole section, even if the other one succeeded.
  if (isMissing(movers) || isMissing(hub)) return null;

  const inView = titleInView === 'Top Movers' ? topGainers : topLosers;
  return (
    <FullStoryView name="cockpit-home-top-movers">
      <Row.SpaceBetween>
        <VelorText.SubtitleOne role="heading" color="text.primary">
          Your Holdings
        </VelorText.SubtitleOne>
        <TopMoversHelpInfo topMoversHelpInfo={inView?.topMoversHelpInfo} />
      </Row.SpaceBetween>
      {(asOfDate || !hub.data) && (
        <>
          <Spacer.V spacing={3} />
          {asOfDate ? <AsOfDateComponent date={asOfDate} /> : <AsOfDateLoader />}
        </>
      )}
      <Spacer.V spacing={4} />
      {movers.data ? (
        <TopMoversCarousel topGainers={topGainers} topLosers={topLosers} onSelectedMoversChange={setTitleInView} />
      ) : (
        <TopMoversCarouselLoader rows={hasHoldings ? MAX_MOVERS : 0} />
      )}
      <Spacer.V spacing={3} />
      <HoldingsHubEntry />
      {withBottomDivider && <Divider verticalSpacing={10} />}
    </FullStoryView>
  );
});
