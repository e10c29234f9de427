/*
 * Draws the right side of an account row: the balance above its performance, with a clock beside
 * the balance while a transfer is under way. Balance and performance arrive as two separate
 * fragments, so the balance can show while the performance is still absent. The transfer activity
 * is read separately by accountId, and its failure flag and refetch go to useRetryWhileFailing.
 */
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { VelorText } from '../../../../design/foundations/text/Text';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { useRecentTransferActivity } from '../../../Activity/shared/recentActivity/useRecentTransferActivity';
import { AccountPerformance } from '../../performance/AccountPerformance';
import { useRetryWhileFailing } from '../../useRetryWhileFailing';

/**
 * A GraphQL fragment can't declare variables, so each operation that includes this one has to
 * declare $accountCapitalOptions itself.
 */
const BalanceFragment = graphql(`
  fragment AccountBalanceNative_CoreAccountFragment on CoreAccount {
    accountCapital(options: $accountCapitalOptions) {
      id
      total
    }
  }
`);

/**
 * Selects accountCapital without arguments, while the balance fragment passes options. GraphQL
 * refuses to merge one field with differing arguments, so these two fragments can't be spread on
 * the same account within one operation.
 */
const PerformanceFragment = graphql(`
  fragment AccountPerformance_AccountFragment on CoreAccount {
    accountCapital {
      id
      performance {
        periods {
          # The home screen shows no label for an account.
          # The account pages do, and find it in the cache
          # when it is selected here, so that they need
          # no request of their own.
          label
          periodKey
          percentPerformance
          dollarChangePerformance
        }
      }
      # The home screen shows no performance of a strategy.
      # The account pages do, and find it in the cache
      # when it is selected here. The service computes it
      # in any case.
      strategyCapital {
        id
        ...AccountViewStrategyRowPerformance_StrategyCapitalFragment
      }
    }
  }
`);

interface ColumnProps {
  account: FragmentType<typeof BalanceFragment>;
  /**
   * Null or undefined when the performance hasn't arrived or has no entry for this account.
   */
  accountPerformance?: FragmentType<typeof PerformanceFragment> | null;
  accountId: string;
}

/** An account's balance over its change, with a clock while money is on its way. */
export const AccountBalancePerformanceColumn = ({ account, accountPerformance, accountId }: ColumnProps) => {
  const { isMoneyMoving, hasFailed, refetch } = useRecentTransferActivity({ accountId });
  useRetryWhileFailing(hasFailed, refetch);
  // A missing accountCapital leaves this undefined, and the formatter gets it as it is instead of
  // a made-up zero.
  const total = getFragmentData(BalanceFragment, account).accountCapital?.total;
  // Two kinds of absence stay apart below: without accountPerformance the child gets null for its
  // periods, while an account that has arrived without periods gives an empty array. Merging the
  // two would take that distinction away from AccountPerformance.
  const capital = getFragmentData(PerformanceFragment, accountPerformance)?.accountCapital;
  return (
    <View style={styles.column}>
      <Row>
        {isMoneyMoving && (
          <LabelledImage text="Money on its way" style={styles.clock}>
            <VelorIcon.PendingTransaction width={16} height={16} colorSetting="text.tertiary" />
          </LabelledImage>
        )}
        <VelorText.BodyOne>{numberFormat.formatAsBalance(total)}</VelorText.BodyOne>
      </Row>
      <AccountPerformance periods={accountPerformance ? (capital?.performance?.periods ?? []) : null} />
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' }, clock: { marginRight: 6 } });
