import { numberFormat } from '../../../../core/format/numberFormat';
import { useDispatch } from '../../../../core/store/hooks';
import { useInvestmentSourcesQuery } from '../../../../graphql/generated/operations';
import { useCashStrategyName } from '../../../Strategy/shared/cashName';
import { findPayingBank, type FundingSource, assertFundingSource, setFundingSource } from '../../shared/fundingSource';
import { useFundingFlowContext } from '../../shared/useFundingFlowContext';
import { useIraAnswers } from '../../shared/useIraAnswers';
import type { PickerOption } from './PickerWithOptionsList';

export const useInvestmentSource = () => {
  const dispatch = useDispatch();
  const { state } = useFundingFlowContext();
  return {
    selected: assertFundingSource(state),
    set: (source: FundingSource) => dispatch(setFundingSource(source)),
    type: state.sourceType,
  };
};

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

const describeCash = (cash: number, isRecurring: boolean) => {
  if (isRecurring) return 'Cannot be selected for recurring investments';
  return cash ? `Balance ${numberFormat.formatAsDollars(cash)}` : 'Insufficient Funds';
};

/** Sources of the flow's account: its cash, and the chosen bank, or its first bank if that was unlinked. */
export const useInvestmentSourceOptions = (selected?: FundingSource) => {
  const { accountId = '', destinations, flow, sourceId } = useFundingFlowContext().state;
  const { fundingType } = useIraAnswers();
  const cashName = useCashStrategyName({ accountId });
  const { data, loading, refetch } = useInvestmentSourcesQuery({
    variables: { accountId },
    fetchPolicy: 'cache-and-network',
  });
  const account = data?.account;
  const options: PickerOption<FundingSource>[] = [];
  if (!account) return { options, isLoading: loading, refetch };

  const banks = account.bankAccounts ?? [];
  const chosen = findPayingBank(banks, sourceId);
  const bank = chosen ?? banks[0];
  if (bank) {
    options.push({
      title: (bank.bankLabel ?? '').split(' ').map(capitalize).join(' '),
      subtitle: `${capitalize(bank.bankAccountType ?? '')} - ${account.accountLabel}`,
      isSelected: selected?.sourceType === 'external' && bank === chosen,
      value: { sourceType: 'external', sourceId: bank.sourceId },
    });
  }
  const toCash = destinations?.some(({ destination }) => destination === 'cash');
  if (!toCash && fundingType !== 'rollover') {
    const cash = account.cash ?? 0;
    const isRecurring = Boolean(flow?.forceRecurring);
    const disabled = !cash || isRecurring;
    const option: PickerOption<FundingSource> = {
      title: `Velor ${cashName}`,
      subtitle: describeCash(cash, isRecurring),
      isSelected: selected?.sourceType === 'cash',
      value: { sourceType: 'cash' },
      disabled,
    };
    if (disabled) options.push(option);
    else options.unshift(option);
  }
  return { options, isLoading: false, refetch };
};
