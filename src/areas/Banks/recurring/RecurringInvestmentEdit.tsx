import type { ScreenProps } from '../../../navigation/router/navigator';
import { RecurringInvestmentEditDetails } from './RecurringInvestmentEditDetails';

export const RecurringInvestmentEdit = ({ navigation }: ScreenProps<'AutomaticDeposit'>) => (
  <RecurringInvestmentEditDetails
    recurringTransferId={navigation.getParam('recurringTransferId') ?? ''}
    showBackButton
  />
);
