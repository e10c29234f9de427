import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { VELOR_MENU } from '../../../../core/flags/keys';
import { useFeatureFlag } from '../../../../core/flags/reads';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Defined } from '../../../../utils/filters';
import { AccountViewStrategyRow } from './AccountViewStrategyRow';
import { AssetsFragment, groupByAsset, groupByStrategyGrouping, GroupingsFragment } from './groups';

const ListFragment = graphql(`
  fragment BlendedHomeAccountViewAssetsList_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      accountId
      ...BlendedHomeAccountViewAssetsListCapital_CoreAccountFragment
      ...BlendedHomeAccountViewStrategyGroupingListCapital_CoreAccountFragment
    }
  }
`);

const StrategyPerformanceFragment = graphql(`
  fragment AccountViewStrategyRowPerformance_StrategyCapitalFragment on StrategyCapital {
    id
    strategyKey
    performance {
      periods {
        label
        periodKey
        percentPerformance
        dollarChangePerformance
      }
    }
  }
`);

const PerformanceFragment = graphql(`
  fragment BlendedHomeAccountViewAssetsListPerformance_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      accountId
      accountCapital {
        id
        strategyCapital {
          id
          ...AccountViewStrategyRowPerformance_StrategyCapitalFragment
        }
      }
    }
  }
`);

interface AssetsListProps {
  coreQuery: FragmentType<typeof ListFragment>;
  /** Absent while it loads. */
  performanceQuery?: FragmentType<typeof PerformanceFragment>;
  disableFirstDivider?: boolean;
  alwaysShowStrategyColors?: boolean;
}

/** Returns a lookup for the periods of a strategy: null while loading, empty if it has none. */
const makePeriodsOf = (performanceQuery: AssetsListProps['performanceQuery']) => {
  if (!performanceQuery) return () => null;
  const capitals = getFragmentData(PerformanceFragment, performanceQuery).account?.accountCapital?.strategyCapital;
  const performances = getFragmentData(StrategyPerformanceFragment, capitals?.filter(Defined)) ?? [];
  const byKey = new Map(performances.map(({ strategyKey, performance }) => [strategyKey, performance?.periods]));
  return (strategyKey: string) => byKey.get(strategyKey) ?? [];
};

/** The strategies of an account, grouped by asset type or by the service's own groups. */
export const BlendedHomeAccountViewAssetsList = ({
  coreQuery,
  performanceQuery,
  disableFirstDivider = false,
  alwaysShowStrategyColors = false,
}: AssetsListProps) => {
  const usesGroupings = useFeatureFlag(VELOR_MENU, false);
  const { account } = getFragmentData(ListFragment, coreQuery);
  const assets = getFragmentData(AssetsFragment, account)?.accountCapital?.assetValues;
  const groupings = getFragmentData(GroupingsFragment, account)?.accountCapital?.strategyGroupingValues;
  const groups = useMemo(
    () => (usesGroupings ? groupByStrategyGrouping(groupings) : groupByAsset(assets)),
    [usesGroupings, groupings, assets],
  );
  const periodsOf = useMemo(() => makePeriodsOf(performanceQuery), [performanceQuery]);

  if (!account || !groupings?.length) return null;
  const Heading = usesGroupings ? VelorText.Badge : VelorText.Caption;
  return (
    <>
      {groups.map((group, index) => (
        <View key={group.key}>
          {usesGroupings && !(disableFirstDivider && index === 0) && <Divider />}
          <Heading role="heading" color="text.secondary" style={styles.heading}>
            {group.name.toUpperCase()}
          </Heading>
          {group.strategies.map((strategy) => (
            <AccountViewStrategyRow
              key={strategy.strategyKey}
              accountId={account.accountId ?? ''}
              iconBackgroundColorValue={group.color}
              alwaysShowColor={usesGroupings && alwaysShowStrategyColors}
              strategyCapital={strategy}
              periods={periodsOf(strategy.strategyKey)}
            />
          ))}
        </View>
      ))}
      {!usesGroupings && <Divider />}
    </>
  );
};

const styles = StyleSheet.create({ heading: { marginTop: 16 } });
