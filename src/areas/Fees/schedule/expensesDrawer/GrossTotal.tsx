import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { LineItem } from './LineItem';
import type { Expenses } from './types';

/** Sum of the lines, and the part that is reimbursed. Shown only when both are known. */
export const GrossTotal = ({ grossTotal, reimbursement }: Pick<Expenses, 'grossTotal' | 'reimbursement'>) =>
  grossTotal &&
  reimbursement && (
    <>
      <Divider />
      <Spacer.V spacing={2} />
      <LineItem {...grossTotal} />
      <LineItem {...reimbursement} />
      <Divider />
      <Spacer.V spacing={2} />
    </>
  );
