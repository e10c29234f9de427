import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { Expenses } from './types';
import { LineItem } from './LineItem';

/** What the lines add up to, and what of it is paid back. One without the other says nothing. */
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
