import { goto } from '../navigation/commands';
import { openGlobalDrawer } from '../ports';
import { answer, createCoreStore, makeAccount } from '../testing';
import { admin } from './admin';
import { PLACEHOLDER_ACCOUNT_PERMISSIONS } from './constants';
import { ifDepositPermitted } from './permittedStarts';
import type { AccountRecord } from './records';

const account = (accountId: string, canDeposit = true, fields: Partial<AccountRecord> = {}) =>
  makeAccount({ accountId, permissions: { ...PLACEHOLDER_ACCOUNT_PERMISSIONS, canDeposit }, ...fields });

const start = async (known: AccountRecord[], { meant, fresh = known }: { meant?: string; fresh?: AccountRecord[] }) => {
  const { dispatch, route } = createCoreStore();
  dispatch(admin.setState('accounts', known));
  const drawers: unknown[] = [];
  openGlobalDrawer.fill((...drawer) => void drawers.push(drawer));
  const calls = answer(
    Object.fromEntries(fresh.map((one) => [`GET /user/v2/accounts/${one.accountId}`, { success: true, account: one }])),
  );
  await dispatch(ifDepositPermitted(goto('Uplands'), meant));
  return { hasStarted: route() === 'Uplands', drawers, calls };
};

const refusal = ['verifyAccount', { blockedActionType: 'Deposit' }];

test.each<[string, AccountRecord[], string | undefined, boolean]>([
  ['the given account can receive money', [account('A1', false), account('A2')], 'A2', true],
  ['the given account can’t, although others can', [account('A1', false), account('A2')], 'A1', false],
  ['no account is given, and one can receive money', [account('A1', false), account('A2')], undefined, true],
  ['no account is given, and none can receive money', [account('A1', false), account('A2', false)], undefined, false],
  ['the accounts are not loaded yet', [], 'A1', true],
])('%s', async (_, accounts, meant, isTaken) => {
  const { hasStarted, drawers } = await start(accounts, { meant });
  expect([hasStarted, drawers]).toEqual([isTaken, isTaken ? [] : [refusal]]);
});

test('a restriction that was lifted after the accounts were loaded does not block a deposit', async () => {
  const { hasStarted, drawers, calls } = await start([account('A1', false)], { fresh: [account('A1')] });
  expect([hasStarted, drawers, calls.length]).toEqual([true, [], 1]);
});
