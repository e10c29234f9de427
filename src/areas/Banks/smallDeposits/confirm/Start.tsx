import { admin } from '../../../../core/accounts/admin';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { BankPicker } from '../../shared/BankPicker';
import { microVerify } from '../microVerify';

/** Selects which of the unverified banks to confirm. */
export const Banks = () => {
  const dispatch = useDispatch();
  const all = useSelector((state) => admin.getBanks(state));
  const isLoading = useSelector((state) => admin.banksRequest(state).inFlight);
  const banks = all.filter(({ needsVerification }) => needsVerification);
  const none = isLoading ? (
    <Spinner flex={1} />
  ) : (
    <VelorText.BodyOne color="text.secondary">None of your banks is waiting for its deposits.</VelorText.BodyOne>
  );
  return (
    <SimplePage
      title="Confirm deposits for which account?"
      Body={
        banks.length ? (
          <BankPicker
            showAdd={false}
            bankAccounts={banks}
            onSelect={(bank) => typeof bank === 'object' && dispatch(microVerify.selectBank(bank))}
          />
        ) : (
          none
        )
      }
    />
  );
};
