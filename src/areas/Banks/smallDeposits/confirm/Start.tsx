import { admin } from '../../../../core/accounts/admin';
import { useDispatch, useSelector } from '../../../../core/store/hooks';
import { VelorText } from '../../../../design/foundations/text/Text';
import { AsyncPage } from '../../../Settings/shared/AsyncPage';
import { useRetry } from '../../../Settings/shared/useRetry';
import { BankPicker } from '../../shared/BankPicker';
import { microVerify } from '../microVerify';

/** Selects which of the unverified banks to confirm. */
export const Banks = () => {
  const dispatch = useDispatch();
  const all = useSelector((state) => admin.getBanks(state));
  const areKnown = useSelector((state) => admin.areBanksKnown(state));
  const request = useSelector((state) => admin.banksRequest(state));
  useRetry(request, () => admin.fetchBanks());
  const banks = all.filter(({ needsVerification }) => needsVerification);
  return (
    <AsyncPage
      title="Confirm deposits for which account?"
      request={request}
      isKnown={areKnown}
      Body={
        banks.length ? (
          <BankPicker
            showAdd={false}
            bankAccounts={banks}
            onSelect={(bank) => typeof bank === 'object' && dispatch(microVerify.selectBank(bank))}
          />
        ) : (
          <VelorText.BodyOne color="text.secondary">None of your banks is waiting for its deposits.</VelorText.BodyOne>
        )
      }
    />
  );
};
