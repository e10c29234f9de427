import { RecurringInvestmentEdit } from './RecurringInvestmentEdit';
import { RecurringTransferList } from './RecurringTransferList';

export const pages = {
  AutomaticDeposits: RecurringTransferList,
  AutomaticDeposit: RecurringInvestmentEdit,
};
