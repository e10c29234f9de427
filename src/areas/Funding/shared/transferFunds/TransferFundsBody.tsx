import { admin } from '../../../../core/accounts/admin';
import { useSelector } from '../../../../core/store/hooks';
import { List } from '../../../../design/widgets/list/List';
import { useCashStrategyName } from '../../../Strategy/shared/cashName';
import { TransferListItem } from './TransferListItem';
import { TRANSFER_OPTIONS, type TransferOption } from './transferOptions';

type TransferFundsBodyProps = {
  transferFundsOptions: readonly TransferOption[];
  /** Preselected account. */
  accountId?: string;
  /** Called after an option was chosen, to close the list. */
  onAfterPress?: () => void;
};

/** Options for moving money. */
export const TransferFundsBody = ({ transferFundsOptions, accountId, onAfterPress }: TransferFundsBodyProps) => {
  const cashName = useCashStrategyName({ accountId });
  const canWithdraw = useSelector((state) =>
    admin.accountsSelector(state).some(({ permissions }) => permissions.canWithdraw),
  );
  return (
    <List useDivider={-1}>
      {transferFundsOptions
        .filter((option) => canWithdraw || option !== TRANSFER_OPTIONS.WITHDRAWAL)
        .map((option) => (
          <TransferListItem
            key={option}
            option={option}
            cashName={cashName}
            accountId={accountId}
            onAfterPress={onAfterPress}
          />
        ))}
    </List>
  );
};
