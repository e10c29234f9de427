import { memo, useCallback, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import type { HoldingsHubQuery } from '../../../graphql/generated/typed/graphql';
import { type HubChoices, useHubRows } from './choices';
import { HoldingsHubHeader } from './HoldingsHubHeader';
import { HoldingsHubRow } from './HoldingsHubRow';
import { HoldingsHubScreenLoader } from './HoldingsHubScreenLoader';
import { HoldingsHubSearch } from './HoldingsHubSearch';
import type { HubRow } from './hubList';
import { HOLDING_ROW_HEIGHT } from './measures';
import { DummyStrategyRow, HoldingsHubFooterRow, StrategyFooterRow } from './strategyRows';

type Item = HubRow | { type: 'header' | 'footer' | 'loading' | 'failed' };

const keyOf = (item: Item) => {
  if (!('type' in item)) return item.id;
  return 'strategyKey' in item ? item.type + item.strategyKey : item.type;
};

const HoldingsMissing = ({ tryAgain }: { tryAgain: () => void }) => (
  <View style={styles.missing}>
    <VelorText.BodyOne centered>Apologies, there was an error loading the requested data.</VelorText.BodyOne>
    <Spacer.V spacing={6} />
    <Buttons.Alternate text="Try Again" onPress={tryAgain} />
  </View>
);

interface HoldingsHubListProps {
  data?: HoldingsHubQuery;
  loading: boolean;
  refetch: () => Promise<unknown>;
  choices: HubChoices;
  choose: (change: Partial<HubChoices>) => void;
}

const header: Item = { type: 'header' };

/** The search field scrolls away, the column titles are sticky. */
export const HoldingsHubList = memo(({ data, loading, refetch, choices, choose }: HoldingsHubListProps) => {
  const { performanceSortOption, filterOption, expanded } = choices;
  const rows = useHubRows(data, choices);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [firstText] = useState(choices.search);

  const items = useMemo((): Item[] => {
    if (!data) return [header, { type: loading ? 'loading' : 'failed' }];
    return rows.length ? [header, ...rows, { type: 'footer' }] : [header];
  }, [data, loading, rows]);

  const load = useCallback(() => logFailure(refetch(), 'The holdings could not be refreshed'), [refetch]);
  const handleRefresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };
  const search = useMemo(
    () => <HoldingsHubSearch firstText={firstText} onChange={(text) => choose({ search: text })} />,
    [firstText, choose],
  );
  const toggle = useCallback(
    (strategyKey: string) => choose({ expanded: { ...expanded, [strategyKey]: !expanded[strategyKey] } }),
    [choose, expanded],
  );

  const renderRow = (item: Item) => {
    if (!('type' in item)) return <HoldingsHubRow item={item} />;
    switch (item.type) {
      case 'header':
        return (
          <HoldingsHubHeader
            performanceSortOption={performanceSortOption}
            setPerformanceSortOption={(option) => choose({ performanceSortOption: option })}
            asOfDate={rows.length ? data?.user?.holdingsPrototype?.asOfDate : undefined}
          />
        );
      case 'strategy-header':
        return <DummyStrategyRow strategyKey={item.strategyKey} />;
      case 'strategy-footer':
        return <StrategyFooterRow {...item} onPress={toggle} />;
      case 'footer':
        return <HoldingsHubFooterRow showDisclosures={filterOption === 'allHoldings'} />;
      case 'loading':
        return <HoldingsHubScreenLoader />;
      case 'failed':
        return <HoldingsMissing tryAgain={load} />;
    }
  };
  return (
    <FlatList
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={search}
      // The index counts the search field, too.
      stickyHeaderIndices={pinned}
      windowSize={3}
      refreshing={isRefreshing}
      onRefresh={handleRefresh}
      showsVerticalScrollIndicator={false}
      scrollsToTop={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});

const pinned = [1];

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Keeps the last row clear of the filter button.
  content: { paddingBottom: 30 + HOLDING_ROW_HEIGHT },
  missing: { paddingHorizontal: 20, paddingVertical: 40 },
});
