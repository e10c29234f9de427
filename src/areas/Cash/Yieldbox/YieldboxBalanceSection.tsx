/*
 * Shows the account's cash balance as one tile, the metrics as a grid and the full-width metrics
 * as rows below. The performance fragment supplies the tiles, but the balance figure itself is
 * replaced by the cash from the account query. The widgets are passed on still masked, and
 * DataWidget reads their fields.
 */
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { useAccountQuery } from '../../../graphql/generated/operations';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import { DataWidget } from './DataWidget';
import { TileGrid } from './TileGrid';

export const YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment = graphql(`
  fragment YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment on YieldboxPerformance {
    _CACHE_ID
    totalBalance {
      _CACHE_ID
      balanceInfo {
        ...DataWidget_Yieldbox_Fragment
      }
      hasPendingTransaction
    }
    metrics {
      _CACHE_ID
      ...DataWidget_Yieldbox_Fragment
    }
    fullWidthMetrics {
      ...DataWidget_Yieldbox_Fragment
    }
  }
`);

/** Cash balance from the same query as on the home, so that both agree. */
const useCashOf = (accountId: string) => {
  // A cached balance is shown at once, and the network is still asked, so that an old figure gets
  // replaced.
  const { data } = useAccountQuery({ variables: { accountId }, fetchPolicy: 'cache-and-network' });
  const capital = data?.account?.accountCapital?.strategyCapital;
  // A missing strategy and a null value both become undefined. A balance of 0 passes through the
  // nullish check and is formatted as an amount.
  return capital?.find(({ strategyKey }) => strategyKey === CASH_STRATEGY)?.value ?? undefined;
};

type YieldboxBalanceSectionProps = {
  accountId: string;
  yieldboxPerformance: FragmentType<typeof YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment>;
};

/** Cash balance of the account, and its earnings. */
export const YieldboxBalanceSection = ({ accountId, yieldboxPerformance }: YieldboxBalanceSectionProps) => {
  const { totalBalance, metrics, fullWidthMetrics } = getFragmentData(
    YieldboxTotalBalanceAndMetrics_YieldboxPerformance_Fragment,
    yieldboxPerformance,
  );
  // While this is undefined, the tile shows dashes rather than the service's own total, which
  // could differ from the cash shown later.
  const cash = useCashOf(accountId);
  // Each part stands alone: without balanceInfo only the balance tile is left out, and missing
  // metrics give an empty grid.
  return (
    <View>
      {totalBalance?.balanceInfo && (
        <DataWidget
          dataWidgetFragment={totalBalance.balanceInfo}
          valueOverride={cash === undefined ? '$--.--' : numberFormat.formatAsDollars(cash, 2)}
        />
      )}
      <Spacer.V spacing={4} />
      <TileGrid widgets={metrics ?? []} accountId={accountId} />
      {fullWidthMetrics?.map((metric, index) => (
        <View key={index} style={styles.flat}>
          <DataWidget dataWidgetFragment={metric} accountId={accountId} renderFullWidth />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ flat: { marginTop: 16 } });
