/*
 * Places an expenses row above a net performance row, each of which unfolds on its own.
 */
import { Divider } from '../../../../design/widgets/basics/Divider';
import { StrategyExpensesRow } from './StrategyExpensesRow';
import type { Expenses, NetPerformance } from './types';

type TableProps = { strategyExpenses: Expenses; netPerformance: NetPerformance };

export const StrategyExpensesTable = ({ strategyExpenses, netPerformance }: TableProps) => {
  // Renames the totals and the breakdown to the row's props; the value label and gross amounts
  // pass through unchanged.
  const { totalLabel, totalValue, breakdown, ...expenses } = strategyExpenses;
  // The info becomes the text that this row unfolds.
  const { info, ...performance } = netPerformance;
  return (
    <>
      <StrategyExpensesRow {...expenses} label={totalLabel} value={totalValue} subRows={breakdown} />
      <Divider verticalSpacing={4} />
      <StrategyExpensesRow {...performance} expandedText={info} />
    </>
  );
};
