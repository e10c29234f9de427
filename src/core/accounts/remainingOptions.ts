import { PLACEHOLDER_ACCOUNT_PERMISSIONS } from './constants';
import type { AccountOption, AccountType } from './records';

const option = (accountId: string, title: string, accountNotOpenedSubtitle: string): AccountOption => ({
  accountId,
  title,
  accountNotOpenedSubtitle,
  accountNotOpened: true,
  permissions: PLACEHOLDER_ACCOUNT_PERMISSIONS,
});

/** Options for the account types that could still be opened. */
export const deriveRemainingAccountOptions = (types: AccountType[]): AccountOption[] => {
  if (!types.length) return [option('new', 'Get Started', 'Open your Velor account now')];
  const roth = types.includes('ira_roth');
  const traditional = types.includes('ira_traditional');
  return [
    ...(types.includes('individual')
      ? []
      : [option('individual', 'Individual Investing', 'Open an individual account')]),
    ...(roth && !traditional ? [option('ira_traditional', 'Traditional IRA', 'Open a Traditional IRA')] : []),
    ...(traditional && !roth ? [option('ira_roth', 'Roth IRA', 'Open a Roth IRA')] : []),
    ...(!roth && !traditional ? [option('new_ira', 'Retirement', 'Open a retirement account')] : []),
  ];
};
