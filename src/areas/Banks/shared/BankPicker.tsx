import type { BankRecord } from '../../../core/accounts/records';
import { numberFormat } from '../../../core/format/numberFormat';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { textOf } from '../../../utils/json';
import { useCashStrategyName } from '../../Strategy/shared/cashName';

type BankPickerProps<Bank> = {
  bankAccounts?: readonly Bank[];
  onSelect: (choice: Bank | 'cash' | 'new') => void;
  showAdd?: boolean;
  showCash?: boolean;
  /** Amount available in the account's cash. */
  cash?: number;
  cashItem?: { status?: string; message?: string } | null;
  /** Lists cash first for withdrawals, last for deposits. */
  type?: 'deposit' | 'withdrawal';
};

type Named = Pick<BankRecord, 'id'> & { title?: unknown; label?: unknown; subtitle?: unknown };

/** Selects a bank, or cash, as the source or destination of money. */
export const BankPicker = <Bank extends Named>({
  bankAccounts = [],
  onSelect,
  showAdd = true,
  showCash = false,
  cash = 0,
  cashItem,
  type,
}: BankPickerProps<Bank>) => {
  const cashName = `Velor ${useCashStrategyName({})}`;
  const isDisabled = cashItem?.status === 'disabled';
  const available = isDisabled ? '' : ` (${numberFormat.formatAsDollars(cash)} available)`;
  return (
    <List>
      {showCash && type === 'withdrawal' && (
        <ListItem.Text title={cashName} subtitle="Earn Income on Cash" onPress={() => onSelect('cash')} />
      )}
      {bankAccounts.map((bank) => (
        <ListItem.Text
          key={bank.id}
          // The title comes first: the label repeats the account number of the subtitle.
          title={textOf(bank.title) ?? textOf(bank.label)}
          subtitle={textOf(bank.subtitle)}
          onPress={() => onSelect(bank)}
        />
      ))}
      {showCash && type === 'deposit' && (
        <ListItem.Text
          disabled={isDisabled}
          title={cashName + available}
          subtitle={cashItem?.message ?? `You can invest your ${cashName} balance with faster execution times.`}
          onPress={isDisabled ? undefined : () => onSelect('cash')}
        />
      )}
      {showAdd && <ListItem.Text title="Add Bank Account" onPress={() => onSelect('new')} />}
    </List>
  );
};
