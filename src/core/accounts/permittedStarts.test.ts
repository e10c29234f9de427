import { openGlobalDrawer } from '../ports';
import { goto } from '../navigation/commands';
import { answer, makeAccount, startCore } from '../testing';
import { admin } from './admin';
import { PLACEHOLDER_ACCOUNT_PERMISSIONS } from './constants';
import type { AccountRecord } from './records';
import { startDeposit } from './permittedStarts';

const account = (accountId: string, canDeposit = true, fields: Partial<AccountRecord> = {}) =>
  makeAccount({ accountId, permissions: { ...PLACEHOLDER_ACCOUNT_PERMISSIONS, canDeposit }, ...fields });

const start = async (known: AccountRecord[], { meant, fresh = known }: { meant?: string; fresh?: AccountRecord[] }) => {
  const { dispatch, route } = startCore();
  dispatch(admin.setState('accounts', known));
  const drawers: unknown[] = [];
  openGlobalDrawer.fill((...drawer) => void drawers.push(drawer));
  const calls = answer(
    Object.fromEntries(fresh.map((one) => [`GET /user/v2/accounts/${one.accountId}`, { success: true, account: one }])),
  );
  await dispatch(startDeposit(goto('Uplands'), meant));
  return { hasStarted: route() === 'Uplands', drawers, calls };
};

const refusal = ['verifyAccount', { blockedActionType: 'Deposit' }];

test.each<[string, AccountRecord[], string | undefined, boolean]>([
  ['the account that is meant takes money', [account('A1', false), account('A2')], 'A2', true],
  ['it doesn’t, whatever others do', [account('A1', false), account('A2')], 'A1', false],
  ['any will do, and one takes money', [account('A1', false), account('A2')], undefined, true],
  ['none does', [account('A1', false), account('A2', false)], undefined, false],
  ['nobody knows the account yet', [], 'A1', true],
])('%s', async (_, accounts, meant, isTaken) => {
  const { hasStarted, drawers } = await start(accounts, { meant });
  expect([hasStarted, drawers]).toEqual([isTaken, isTaken ? [] : [refusal]]);
});

test('a hold that has ended since the accounts were loaded stops nobody', async () => {
  const { hasStarted, drawers, calls } = await start([account('A1', false)], { fresh: [account('A1')] });
  expect([hasStarted, drawers, calls.length]).toEqual([true, [], 1]);
});
