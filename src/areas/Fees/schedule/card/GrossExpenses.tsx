import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { LabelValue } from '../types';
import { LineItem } from './LineItem';

type GrossExpensesProps = { grossTotal: LabelValue; reimbursement: LabelValue };

/** The sum of the lines above, and what of it is paid back. */
export const GrossExpenses = ({ grossTotal, reimbursement }: GrossExpensesProps) => (
  <>
    <Divider />
    <Spacer.V spacing={3} />
    <LineItem label={grossTotal.label} value={grossTotal.value} />
    <LineItem label={reimbursement.label} value={reimbursement.value} />
  </>
);
