import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { gotoAddBank } from '../../../core/ports';
import type { Thunk } from '../../../core/store/types';
import { useDispatch } from '../../../core/store/hooks';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useGoBack } from '../../../navigation/hooks';
import { BankPicker } from '../../Banks/shared/BankPicker';
import { setFundingSource } from '../shared/fundingSource';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useIndividualFundingStrategyKey } from '../shared/useIndividualFundingStrategyKey';
import { useIraAnswers } from '../shared/useIraAnswers';

/** Who links a bank here means to pay from it. */
const chooseNewBank =
  (accountId: string, known: BankRecord[]): Thunk =>
  (dispatch, getState) => {
    const added = admin.getBanks(getState(), accountId).find(({ id }) => !known.some((bank) => bank.id === id));
    if (added) dispatch(setFundingSource({ sourceType: 'external', sourceId: added.id }));
  };

const disabled = (message: string) => ({ status: 'disabled', message });

const useCashItem = () => {
  const { isRecurring, amount = 0 } = useFundingFlowContext().state;
  const { cashBalance } = useFundingAccount();
  if (isRecurring) return disabled('Cannot be selected for recurring investments');
  return cashBalance > amount ? null : disabled('Insufficient Cash');
};

export const SourcePickerScreen = ({ afterSelect }: { afterSelect?: () => void }) => {
  const dispatch = useDispatch();
  const { openNextScreen } = useFundingFlowContext();
  const { fundingType } = useIraAnswers();
  const { individualFundingStrategyKey } = useIndividualFundingStrategyKey();
  const { account, banks, cashBalance, canLinkBank } = useFundingAccount();
  const cashItem = useCashItem();
  const accountId = account?.accountId ?? '';
  const goOn = (options?: { inPlace: boolean }) => (afterSelect ? afterSelect() : void openNextScreen(options));

  const select = (choice: BankRecord | 'cash' | 'new') => {
    if (choice === 'new') {
      const useNewBank: Thunk = () => {
        dispatch(chooseNewBank(accountId, banks));
        goOn({ inPlace: true });
      };
      dispatch(gotoAddBank(accountId, useNewBank));
      return;
    }
    dispatch(
      setFundingSource(
        choice === 'cash'
          ? { sourceType: 'cash', sourceId: undefined }
          : { sourceType: 'external', sourceId: choice.id },
      ),
    );
    goOn();
  };

  return (
    <FullStoryView name="FundingV3/SourcePicker" trackRendered fillParent>
      <SimplePage
        title="Select investment source"
        Body={
          <BankPicker
            type="deposit"
            bankAccounts={banks}
            showCash={individualFundingStrategyKey !== 'cash' && fundingType !== 'rollover'}
            cash={cashBalance}
            cashItem={cashItem}
            showAdd={canLinkBank}
            onSelect={select}
          />
        }
      />
    </FullStoryView>
  );
};

export const QuickSourceSwitcherScreen = () => <SourcePickerScreen afterSelect={useGoBack()} />;
