import { UNKNOWN_ACCOUNT_FLAGS } from '../../core/accounts/constants';
import type { AccountType } from '../../core/accounts/records';
import { describeRollover, getAccountOptions } from './neededAccounts';

const account = (accountId: string, accountType: AccountType, { isClosed = false, active = true } = {}) => ({
  accountId,
  accountType,
  active,
  flags: { ...UNKNOWN_ACCOUNT_FLAGS, isClosed },
});

const options = (accounts: ReturnType<typeof account>[], type: Parameters<typeof describeRollover>[0]) => {
  const { accountsReadyForRollover, accountsToOpen } = getAccountOptions(describeRollover(type).required, accounts);
  return [accountsReadyForRollover.map(({ accountId }) => accountId), accountsToOpen];
};

test('money never goes to a closed account, and active accounts come first', () => {
  const closed = account('closed', 'ira_roth', { isClosed: true, active: false });
  const waiting = account('waiting', 'ira_roth', { active: false });
  const open = account('open', 'ira_roth');
  expect(options([closed, waiting, open], 'roth_ira')).toEqual([['open'], []]);
  expect(options([closed, waiting], '401k_roth')).toEqual([['waiting'], []]);
  expect(options([closed], 'roth_ira')).toEqual([[], ['ira_roth']]);
  expect(options([account('sep', 'sep_ira')], 'traditional_ira')).toEqual([[], ['ira_traditional']]);
});

test('a 401(k) with money of both kinds needs two accounts, the traditional one first', () => {
  expect(options([account('roth', 'ira_roth')], '401k_mixed')).toEqual([['roth'], ['ira_traditional']]);
  expect(describeRollover('401k_mixed')).toMatchObject({
    titleToOpen:
      'To roll over the funds from this Mixed 401(k) you first need to open Traditional and Roth IRAs on Velor',
    titleOfDestination: 'The funds from this Mixed 401(k) will be rolled into your Velor Traditional and Roth IRAs',
  });
  expect(describeRollover('traditional_ira').titleToOpen).toBe(
    'To roll over the funds from this Traditional IRA you first need to open a Velor Traditional IRA',
  );
});

test('money that was taxed before is not submitted as pre-tax money', () => {
  expect(describeRollover('401k_roth').rolloverType).toBe('ira_roth');
});
