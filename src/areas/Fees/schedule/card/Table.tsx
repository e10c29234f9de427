/*
 * Lists a strategy's fees as rows and holds the drawers that explain them. Two separate open
 * states are kept, one for expenses and one for performance. A row gets a press handler only when
 * there is a drawer for it to open, and the handler and the drawer read the same state.
 */
import { StyleSheet, View } from 'react-native';

import { Divider } from '../../../../design/widgets/basics/Divider';
import { useDrawerState } from '../../widgets/useDrawerState';
import { DisclaimerDrawer } from '../DisclaimerDrawer';
import { FeeSummaryRow } from '../FeeSummarySection';
import type { StrategyFeeData } from '../types';
import { StreategyExpensesDrawer } from './StreategyExpensesDrawer';

type TableProps = Pick<
  StrategyFeeData,
  | 'netPerformance'
  | 'netPerformanceDisclaimer'
  | 'strategyExpenses'
  | 'strategyExpensesDisclaimer'
  | 'strategyName'
  | 'platformFee'
  | 'transactionFees'
>;

/** Costs of a strategy, and its returns after costs. */
export const StrategyExpensesTable = ({
  netPerformance,
  netPerformanceDisclaimer,
  strategyExpenses,
  strategyExpensesDisclaimer,
  strategyName,
  platformFee,
  transactionFees,
}: TableProps) => {
  // Shared by the two possible expense drawers, of which at most one is rendered.
  const expenses = useDrawerState();
  const performance = useDrawerState();
  // Spread last into either drawer, so the disclaimer's fields cannot replace the open state or
  // the dismiss handler.
  const drawer = { show: expenses.isOpen, onDismiss: expenses.close };
  // False for missing expenses, a null breakdown and an empty one. This flag decides which expense
  // drawer is used.
  const hasBreakdown = Boolean(strategyExpenses?.breakdown?.length);
  // With a breakdown, the info press opens the detailed drawer, which also takes over the title,
  // buttons and extra info of the disclaimer if there is one. Without a breakdown, the plain
  // disclaimer drawer opens instead. With neither, there is no handler and no drawer.
  return (
    <View style={styles.rows}>
      {platformFee && <FeeSummaryRow {...platformFee} />}
      {strategyExpenses && (
        <FeeSummaryRow
          title={strategyExpenses.totalLabel}
          value={strategyExpenses.totalValue}
          onInfoIconPressed={hasBreakdown || strategyExpensesDisclaimer ? expenses.open : undefined}
        />
      )}
      {transactionFees?.map((fee, index) => (
        <FeeSummaryRow key={`${index} ${fee.title}`} {...fee} />
      ))}
      {netPerformance && (
        <>
          <Divider />
          <FeeSummaryRow
            title={netPerformance.label}
            value={netPerformance.value ?? ''}
            onInfoIconPressed={netPerformanceDisclaimer ? performance.open : undefined}
          />
        </>
      )}
      {netPerformanceDisclaimer && (
        <DisclaimerDrawer {...netPerformanceDisclaimer} show={performance.isOpen} onDismiss={performance.close} />
      )}
      {strategyExpenses && hasBreakdown ? (
        <StreategyExpensesDrawer
          strategyExpenses={strategyExpenses}
          strategyName={strategyName}
          {...strategyExpensesDisclaimer}
          {...drawer}
        />
      ) : (
        strategyExpensesDisclaimer && <DisclaimerDrawer {...strategyExpensesDisclaimer} {...drawer} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ rows: { gap: 16 } });
