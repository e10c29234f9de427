import { useStrategyReports2Query } from '../../graphql/generated/operations';
import { createOrContinue, startAccountOpeningForOnboarding } from '../ports';
import { useDispatch, useSelector } from '../store/hooks';
import { admin } from './admin';
import type { AccountType } from './records';

type StrategyValue = { strategyKey: string; value: number };

const useAllAccounts = () => useSelector(admin.accountsSelector);

const useAccountValue = (accountId: string) => {
  const cash = useSelector((state) => admin.getCash(accountId, state));
  const { data } = useStrategyReports2Query({ variables: { accountId } });
  const reports: StrategyValue[] = data?.strategyReports2 ?? [];
  const strategyValues = [
    { strategyKey: 'cash', value: cash },
    ...reports.map(({ strategyKey, value }) => ({ strategyKey, value })),
  ];
  return { total: strategyValues.reduce((sum, { value }) => sum + value, 0), strategyValues };
};

const useOpenFirstAccount = (type: AccountType) => {
  const dispatch = useDispatch();
  return () => dispatch(startAccountOpeningForOnboarding(type));
};

const useOpenAccount = (type: AccountType) => {
  const dispatch = useDispatch();
  const hasAccounts = useAllAccounts().length > 0;
  return () => dispatch(hasAccounts ? createOrContinue(type) : startAccountOpeningForOnboarding(type));
};

/** Account hooks for screens. */
export const accountHooks = {
  useAccountValue,
  useOpenAccountOptions: () => useSelector(admin.selectOpenAccountOptions),
  useIsIRA: (accountId: string) => useSelector((state) => admin.isIRA(accountId, state)),
  useAllAccounts,
  useAllActiveAccounts: () => useAllAccounts().filter((account) => account.active),
  useAccountByType: (type: AccountType) =>
    useAllAccounts().find((account) => account.accountType === type && account.active),
  useOpenFirstAccount,
  useOpenAccount,
  useSelectedAccountId: () => useSelector((state) => admin.getSelectedAccountId(state)),
  useSelectedOpenAccountId: () => useSelector((state) => admin.getSelectedOpenAccountId(state)),
};
