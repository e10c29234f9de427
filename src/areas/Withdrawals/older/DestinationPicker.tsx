import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import { trackEvent } from '../../../core/analytics/facade';
import { gotoAddBank } from '../../../core/ports';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { BankPicker } from '../../Banks/shared/BankPicker';
import { MissingBanks } from '../../Banks/shared/MissingBanks';
import { useQueriedAccount } from './useQueriedAccount';
import { withdrawal } from './withdrawal';

export const selectDestination =
  (choice: BankRecord | 'cash' | 'new'): Thunk =>
  (dispatch, getState) => {
    const destination = typeof choice === 'string' ? choice : choice.id;
    void dispatch(
      trackEvent('tapped-withdraw-to-destination', { current_screen: 'withdrawal/destination', destination }),
    );
    if (choice === 'new') {
      dispatch(gotoAddBank(withdrawal.getSelectedAccountId(getState()) ?? '', withdrawal.gotoSelectDestination()));
    } else if (choice === 'cash') dispatch(withdrawal.setDestinationType('cash'));
    else {
      dispatch(withdrawal.selectBank(choice));
      dispatch(withdrawal.setDestinationType('external'));
    }
  };

const Destinations = () => {
  const dispatch = useDispatch();
  const banks = useSelector((state) => withdrawal.getBanks(state));
  const showCash = useSelector((state) => withdrawal.getCashEnabledDestination(state));
  const showAdd = useSelector(
    (state) => admin.areBanksKnown(state) && admin.canLinkBank(withdrawal.getSelectedAccountId(state), state),
  );
  return (
    <>
      <BankPicker
        type="withdrawal"
        bankAccounts={banks}
        showCash={showCash}
        showAdd={showAdd}
        onSelect={(choice) => dispatch(selectDestination(choice))}
      />
      <MissingBanks />
    </>
  );
};

export const DestinationPicker = () => {
  const { error, isLoading } = useQueriedAccount();
  return (
    <SimplePage
      title="Where would you like to transfer these funds?"
      Body={
        <>
          {error && <AlertCallout variant="ERROR" message={error} />}
          {isLoading && <Spinner height={200} />}
          {!error && !isLoading && <Destinations />}
        </>
      }
    />
  );
};
