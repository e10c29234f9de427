/*
 * Builds the hub page from the query result and the user's choices. The choices live in page
 * memory, and both the list and the filter change them through the same setter. The filter reads
 * the current choices, while the list gets a deferred copy. The query is repeated when the user
 * returns to the page.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { holdingsHubLogger } from '../../../core/reporting/loggers';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Divider } from '../../../design/widgets/basics/Divider';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { usePageMemory } from '../../../navigation/pageMemory';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { firstChoices } from './choices';
import { HoldingsHubFilter } from './HoldingsHubFilter';
import { HoldingsHubHelp } from './HoldingsHubHelp';
import { HoldingsHubList } from './HoldingsHubList';
import type { FilterOption } from './hubList';
import { useHoldingsHubQuery } from './useHoldingsHubQuery';

/** Holdings of the investor's strategies, or of all strategies. */
export const HoldingsHubScreen = () => {
  const { data, loading, refetch } = useHoldingsHubQuery();
  useRefreshOnReturn(refetch);
  const [choices, choose] = usePageMemory(firstChoices);
  // React first renders with the previous choices and then updates the list at lower priority, so
  // the filter responds at once even when many rows have to be sorted and drawn again.
  const listed = useDeferredValue(choices);
  holdingsHubLogger.log('data / loading', { dataExists: Boolean(data), loading });

  // Only the changed fields are passed on. Spreading false adds nothing, so a switch back to the
  // user's own holdings leaves the sort order as it is.
  const setFilterOption = (filterOption: FilterOption) =>
    choose({
      filterOption,
      // The list of all holdings is long: it starts sorted from A to Z.
      ...(filterOption === 'allHoldings' && { performanceSortOption: { value: 'ticker', sortStyle: 'ASC' } }),
    });
  // Undefined until data has arrived, so the help button is missing while the first load runs and
  // after it has failed.
  const helpInfo = data?.user?.holdingsPrototype?.helpInfo;
  return (
    <PageContainer name="HoldingsHubScreen">
      <Templates.Basic>
        <TemplateElements.Header appBarType="none">
          <AppBar.CenteredTitleRow
            title="Holdings"
            verticalAlign="center"
            left={<AppBar.ConnectedBackRow />}
            right={helpInfo && <HoldingsHubHelp helpInfo={helpInfo} />}
          />
        </TemplateElements.Header>
        <Divider />
        <View style={styles.body}>
          <HoldingsHubList data={data} loading={loading} refetch={refetch} choices={listed} choose={choose} />
          <HoldingsHubFilter
            selectedFilterOption={choices.filterOption}
            setSelectedFilterOption={setFilterOption}
            groupByStrategy={choices.groupByStrategy}
            setGroupByStrategy={(groupByStrategy) => choose({ groupByStrategy })}
          />
        </View>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ body: { flex: 1 } });
