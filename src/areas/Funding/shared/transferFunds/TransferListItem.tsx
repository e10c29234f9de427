import { trackEvent } from '../../../../core/analytics/facade';
import { gotoRolloverEntry } from '../../../../core/navigation/places';
import { getCurrentRoute } from '../../../../core/navigation/queries';
import { useDispatch } from '../../../../core/store/hooks';
import type { StoreAction, Thunk } from '../../../../core/store/types';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { ListItem } from '../../../../design/widgets/list/ListItem';
import { startWithdrawal } from '../../../Withdrawals/shared/goToWithdraw';
import { openFundingFlow } from '../startFundingFlow';
import { RecurringTransfersOption } from './RecurringTransfersOption';
import { TRANSFER_OPTIONS, type TransferOption } from './transferOptions';

/** Preselects cash when started from the page about an account's cash. */
const withdrawFromHere: Thunk<unknown> = (dispatch, getState) => {
  const route = getCurrentRoute(getState().nav);
  const strategyKey = route?.routeName === 'Strategy/CashV2' ? 'cash' : undefined;
  return dispatch(startWithdrawal({ strategyKey, accountId: route?.params?.accountId }));
};

type Row = {
  Picture: typeof VelorIcon.Invest;
  title: string;
  subtitle: string;
  event: string;
  start: (accountId?: string) => StoreAction;
};

const rowsFor = (cashName: string): Record<Exclude<TransferOption, typeof TRANSFER_OPTIONS.RECURRING>, Row> => ({
  [TRANSFER_OPTIONS.INVEST]: {
    Picture: VelorIcon.Invest,
    title: 'Invest',
    subtitle: 'Move funds into Strategies',
    event: 'invest',
    start: (accountId) => openFundingFlow('default-funding-flow', { accountId }),
  },
  [TRANSFER_OPTIONS.DEPOSIT]: {
    Picture: VelorIcon.Deposit,
    title: 'Deposit',
    subtitle: `Move funds into Velor ${cashName}`,
    event: 'deposit',
    start: (accountId) =>
      openFundingFlow('single-strategy-flow', {
        accountId,
        destinations: [{ amount: 0, destination: 'cash', percent: 1 }],
      }),
  },
  [TRANSFER_OPTIONS.ROLLOVER]: {
    Picture: VelorIcon.RefreshRollover,
    title: 'Roll Over',
    subtitle: 'Move funds from external retirement accounts',
    event: 'rollover',
    start: gotoRolloverEntry,
  },
  [TRANSFER_OPTIONS.WITHDRAWAL]: {
    Picture: VelorIcon.Withdraw,
    title: 'Withdraw',
    subtitle: 'Move funds out of Strategies',
    event: 'withdrawal',
    start: () => withdrawFromHere,
  },
});

type TransferListItemProps = {
  option: TransferOption;
  cashName: string;
  accountId?: string;
  onAfterPress?: () => void;
};

export const TransferListItem = ({ option, cashName, accountId, onAfterPress }: TransferListItemProps) => {
  const dispatch = useDispatch();
  if (option === TRANSFER_OPTIONS.RECURRING) return <RecurringTransfersOption onAfterPress={onAfterPress} />;
  const { Picture, title, subtitle, event, start } = rowsFor(cashName)[option];
  const press = () => {
    void dispatch(trackEvent(`transfer-funds-${event}-option--tap`));
    dispatch(start(accountId));
    onAfterPress?.();
  };
  return (
    <ListItem.Text
      left={<Picture width={24} height={24} colorSetting="text.primary" />}
      title={title}
      subtitle={subtitle}
      onPress={press}
    />
  );
};
