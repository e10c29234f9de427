import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import { trackEvent } from '../../../core/analytics/facade';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { BankPicker } from '../../Banks/shared/BankPicker';
import { AsyncPage } from '../shared/AsyncPage';
import { useRetry } from '../shared/useRetry';
import { closeAccount } from './closeAccount';
import { useStep } from './useStep';
import { useTrackWhenShown } from './useTrackWhenShown';

const current_screen = 'accountclosure/transfer';

const choose =
  (bank: BankRecord): Thunk =>
  (dispatch) => {
    void dispatch(trackEvent('clicked-bank', { current_screen, selectedBank: bank.label }));
    dispatch(closeAccount.selectBank(bank));
    dispatch(closeAccount.nextFrom('close/select'));
  };

/** Offers the account's own banks, or adding one if it has none. */
export const CloseSelect = () => {
  useStep('close/select');
  useTrackWhenShown(current_screen, { current_screen });
  const dispatch = useDispatch();
  const banks = useSelector((state) => closeAccount.getBanks(state));
  const areKnown = useSelector((state) => admin.areBanksKnown(state));
  const request = useSelector((state) => admin.banksRequest(state));
  useRetry(request, () => admin.fetchBanks());
  return (
    <AsyncPage
      title="Send funds to which bank?"
      request={request}
      isKnown={areKnown}
      Body={
        <BankPicker
          type="withdrawal"
          bankAccounts={banks}
          showAdd={!banks.length}
          onSelect={(choice) => dispatch(typeof choice === 'string' ? closeAccount.addBank() : choose(choice))}
        />
      }
    />
  );
};
