import { admin } from '../../../core/accounts/admin';
import type { BankRecord } from '../../../core/accounts/records';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { gotoAddBank } from '../../../core/ports';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useGoBack } from '../../../navigation/hooks';
import { BankPicker } from '../../Banks/shared/BankPicker';
import { MissingBanks } from '../../Banks/shared/MissingBanks';
import { setFundingSource } from '../shared/fundingSource';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useIndividualFundingStrategyKey } from '../shared/useIndividualFundingStrategyKey';
import { useIraAnswers } from '../shared/useIraAnswers';

/** Selects the bank that was linked here, not one linked elsewhere meanwhile. */
const chooseNewBank =
  (accountId: string, known: BankRecord[]): Thunk =>
  (dispatch, getState) => {
    const { linked } = getState().plaidLink.runs[accountId] ?? {};
    const isNew = (bank: BankRecord) =>
      linked ? bank.sourceId === linked.sourceId : !known.some(({ id }) => id === bank.id);
    const added = admin.getBanks(getState(), accountId).find(isNew);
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
  const areKnown = useSelector((store) => admin.areBanksKnown(store));
  const accountId = account?.accountId ?? '';
  const openNextPage = (options?: { inPlace: boolean }) => (afterSelect ? afterSelect() : void openNextScreen(options));

  const select = (choice: BankRecord | 'cash' | 'new') => {
    if (choice === 'new') {
      const payFromNewBank: Thunk = () => {
        dispatch(chooseNewBank(accountId, banks));
        openNextPage({ inPlace: true });
      };
      dispatch(gotoAddBank(accountId, payFromNewBank));
      return;
    }
    dispatch(
      setFundingSource(
        choice === 'cash'
          ? { sourceType: 'cash', sourceId: undefined }
          : { sourceType: 'external', sourceId: choice.id },
      ),
    );
    openNextPage();
  };

  return (
    <FullStoryView name="FundingV3/SourcePicker" trackRendered fillParent>
      <SimplePage
        title="Select investment source"
        Body={
          <>
            <BankPicker
              type="deposit"
              bankAccounts={banks}
              showCash={individualFundingStrategyKey !== 'cash' && fundingType !== 'rollover'}
              cash={cashBalance}
              cashItem={cashItem}
              showAdd={canLinkBank && areKnown}
              onSelect={select}
            />
            <MissingBanks />
          </>
        }
      />
    </FullStoryView>
  );
};

export const QuickSourceSwitcherScreen = () => <SourcePickerScreen afterSelect={useGoBack()} />;
