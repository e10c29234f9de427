/*
 * Closes a list of expense lines with a divider, the gross total and the reimbursement.
 */
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { LabelValue } from '../types';
import { LineItem } from './LineItem';

/**
 * Both values are required here, so the caller checks that neither is null before it renders this
 * part.
 */
type GrossExpensesProps = { grossTotal: LabelValue; reimbursement: LabelValue };

/** Sum of the lines above, and the part that is reimbursed. */
export const GrossExpenses = ({ grossTotal, reimbursement }: GrossExpensesProps) => (
  <>
    <Divider />
    <Spacer.V spacing={3} />
    <LineItem label={grossTotal.label} value={grossTotal.value} />
    <LineItem label={reimbursement.label} value={reimbursement.value} />
  </>
);
