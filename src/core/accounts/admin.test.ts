import { showAlert } from '../../platform/alert';
import { goto } from '../navigation/commands';
import { getRecurring, gotoAddBank } from '../ports';
import { eventBus } from '../store/eventBus';
import { answer, createCoreStore, makeAccount } from '../testing';
import { admin } from './admin';
import { DEFAULT_LIMITS } from './constants';
import type { AccountType, BankRecord } from './records';

jest.mock('../../platform/alert');
let mockIds = 0;
jest.mock('../../utils/randomId', () => ({ randomId: () => `id-${(mockIds += 1)}` }));
jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const individual = makeAccount();
const roth = makeAccount({ accountId: 'A2', accountType: 'ira_roth', isIra: true, cash: 50 });
const closed = makeAccount({ accountId: 'A3', accountType: 'ira_traditional', flags: { isClosed: true } });
const readOnly = { ...individual.permissions, canDeposit: false };

const startWithAccounts = (accounts: ReturnType<typeof makeAccount>[], banks: Partial<BankRecord>[] = []) => {
  const store = createCoreStore();
  store.dispatch(admin.setState('accounts', accounts));
  store.dispatch(admin.setState('banks', banks as BankRecord[]));
  return store;
};

test('without accounts, every action is allowed and the general limits apply', () => {
  const state = startWithAccounts([]).getState();
  expect(admin.isPermitted(null, state, 'Deposit')).toBe(true);
  expect(admin.getIRALimits(state)).toBe(DEFAULT_LIMITS);
  expect(admin.canLinkBank('A1', state)).toBe(false);
});

test('a permission is checked on the given account, or on all open accounts', () => {
  const state = startWithAccounts([
    makeAccount({ permissions: readOnly }),
    roth,
    makeAccount({ accountId: 'A3', permissions: readOnly, flags: { isClosed: true } }),
  ]).getState();
  const canDeposit = (id: string | null) => admin.isPermitted(id, state, 'Deposit');
  expect([canDeposit('A1'), canDeposit('A2'), canDeposit(null), canDeposit('gone')]).toEqual([
    false,
    true,
    false,
    false,
  ]);
  expect(admin.isPermitted(null, state, 'Withdraw')).toBe(true);
  expect(() => admin.isPermitted(null, state, 'Anything' as 'Deposit')).toThrow('Programmer error');
});

test('each account limits its own number of banks and recurring deposits', () => {
  const { getState } = startWithAccounts([individual, roth], [{ id: 'b', accountId: 'A2' }]);
  const state = getState();
  expect([admin.canLinkBank('A1', state), admin.canLinkBank('A2', state)]).toEqual([true, false]);
  getRecurring.fill(() => [
    { accountId: 'A1', amountType: 'levelfill' },
    { accountId: 'A2', amountType: 'fixed' },
  ]);
  expect([admin.canAddRecurringTransfer('A1', state), admin.canAddRecurringTransfer('A2', state)]).toEqual([
    true,
    false,
  ]);
});

test('options end with the accounts that could still be opened', () => {
  const titles = (...accounts: ReturnType<typeof makeAccount>[]) =>
    admin.selectOpenAccountOptions(startWithAccounts(accounts).getState()).map(({ title }) => title);
  expect(titles()).toEqual(['Get Started']);
  expect(titles(individual)).toEqual(['Individual', 'Retirement']);
  expect(titles(individual, roth, closed)).toEqual(['Individual', 'Roth IRA', 'Traditional IRA']);
  expect(titles(roth, makeAccount({ accountType: 'ira_traditional' }))).toContain('Individual Investing');
});

test('an account of a type without a name here has its own label', () => {
  const joint = makeAccount({ accountType: 'joint' as AccountType, accountLabel: 'Joint Account' });
  const { getState } = startWithAccounts([joint]);
  expect(admin.getAccountOptions(getState()).map(({ title }) => title)).toEqual(['All Accounts', 'Joint Account']);
});

test('a closed account can be selected for reading; for actions it counts as all accounts', () => {
  const { dispatch, getState } = startWithAccounts([individual, closed]);
  dispatch(admin.selectAccountId(closed.accountId));
  const titles = (options: { title?: string }[]) => options.map(({ title }) => title);
  expect(titles(admin.getAccountOptions(getState()))).toEqual(['All Accounts', 'Individual', 'Trad. IRA (closed)']);
  expect(titles(admin.selectActiveOptionsWithTotal(getState()))).toEqual(['All Accounts', 'Individual']);
  expect(admin.getSelectedOpenAccountId(getState())).toBeNull();
  dispatch(admin.selectAccountId(individual.accountId));
  expect(admin.getSelectedOpenAccountId(getState())).toBe(individual.accountId);
});

test('an account type can be opened while no account of that type is active', () => {
  const state = startWithAccounts([individual, makeAccount({ accountType: 'ira_roth', active: false })]).getState();
  const types: (AccountType | 'ira')[] = ['individual', 'ira_roth', 'ira_traditional', 'ira', 'sep_ira'];
  expect(types.map((type) => admin.isValidNewAccountType(type, state))).toEqual([false, true, true, true, false]);
});

test('the open profile is updated when profiles are reloaded', async () => {
  const { dispatch, getState } = startWithAccounts([]);
  const profile = { id: 'p', type: 'financial', accountId: 'A1', income: 1 };
  dispatch(admin.setCurrentProfile(profile, false));
  answer({ 'GET /user/v2/profiles': { success: true, profiles: [{ ...profile, income: 2 }] } });
  await dispatch(admin.fetchProfiles());
  expect(admin.getCurrentProfile(getState())?.income).toBe(2);
  answer({ 'GET /user/v2/profiles': { success: true, profiles: [] } });
  await dispatch(admin.fetchProfiles());
  expect(admin.getCurrentProfile(getState())?.income).toBe(2);
  expect(() => admin.getFinancialProfile(getState())).toThrow('No profile available to edit');
});

test.each([
  ['accounts', 'GET /user/v2/accounts', () => admin.fetchAccounts()],
  ['banks', 'GET /user/v2/banks', () => admin.fetchBanks()],
  ['profiles', 'GET /user/v2/profiles', () => admin.fetchProfiles()],
] as const)('when responses overlap, the one to the newest request is kept: %s', async (field, call, fetch) => {
  const { dispatch, getState } = startWithAccounts([]);
  const [older, newer] = [Promise.withResolvers<object>(), Promise.withResolvers<object>()];
  const load = (reply: Promise<object>) => {
    answer({ [call]: reply });
    return dispatch<Promise<unknown>>(fetch());
  };
  const loads = [load(older.promise), load(newer.promise)];
  newer.resolve({ success: true, [field]: [{ id: 'new' }] });
  await loads[1];
  older.resolve({ success: true, [field]: [{ id: 'old' }] });
  await loads[0];
  expect(admin.getState(field, getState())).toEqual([{ id: 'new' }]);
});

describe('cancelling a transfer', () => {
  const cancel = async (reply: object) => {
    const refresh = jest.fn(async () => Promise.reject(new Error('refresh failed')));
    eventBus.register('transfer/canceled', () => refresh);
    answer({ 'DELETE /cash/cancel/m1': reply });
    const { dispatch } = startWithAccounts([]);
    dispatch(admin.resetRequestId());
    await dispatch(admin.cancelTransfer('m1'));
    return refresh.mock.calls.length;
  };

  test('succeeds when the service accepts it, even if the refresh afterwards fails', async () => {
    expect(await cancel({ success: true })).toBe(1);
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('fails when the service refuses it; an empty response leaves the outcome unknown', async () => {
    expect(await cancel({ success: false })).toBe(0);
    expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('cancelling'), undefined);
    await expect(cancel({})).rejects.toThrow('not successful');
    expect(showAlert).toHaveBeenCalledTimes(1);
  });

  test('reuses the request id only for the same transfer', async () => {
    const { dispatch } = startWithAccounts([]);
    dispatch(admin.resetRequestId());
    answer({ 'DELETE /cash/cancel/m1': { success: false }, 'DELETE /cash/cancel/m2': { success: false } });
    for (const id of ['m1', 'm1', 'm2']) await dispatch(admin.cancelTransfer(id));
    const [first, again, other] = jest
      .mocked(fetch)
      .mock.calls.slice(-3)
      .map(([address]) => new URL(address as string).searchParams.get('requestId'));
    expect(again).toBe(first);
    expect(other).not.toBe(first);
  });
});

test('a new bank is added to the selected or only open account; with several, one must be selected first', async () => {
  jest.mocked(showAlert).mockClear();
  const addFor = async (accounts: ReturnType<typeof makeAccount>[], chosen: string) => {
    const { dispatch, getState } = startWithAccounts(accounts);
    const open = jest.fn(() => () => undefined);
    gotoAddBank.fill(open);
    const choice = admin.getAccountOptions(getState()).find(({ title }) => title === chosen)!;
    dispatch(admin.selectAccountId(choice.accountId));
    await dispatch(admin.gotoBank(''));
    return open.mock.calls.map(([accountId]: unknown[]) => accountId);
  };
  expect(await addFor([individual, roth], 'Roth IRA')).toEqual(['A2']);
  expect(await addFor([individual, closed], 'Trad. IRA (closed)')).toEqual(['A1']);
  expect(await addFor([individual], 'All Accounts')).toEqual(['A1']);
  expect(showAlert).not.toHaveBeenCalled();
  expect(await addFor([individual, roth], 'All Accounts')).toEqual([]);
  expect(await addFor([closed], 'Trad. IRA (closed)')).toEqual([]);
  const titles = jest.mocked(showAlert).mock.calls.map(([title]) => title);
  expect(titles).toEqual(['Which account?', 'You have no open account']);
});

describe('a link to a bank', () => {
  const follow = async (bankId: string, reply: object) => {
    const { dispatch, getState, route } = startWithAccounts([individual]);
    gotoAddBank.fill(() => goto('BankingPlaidStart'));
    answer({ 'GET /user/v2/banks': reply });
    await dispatch(admin.gotoBank(bankId));
    return [route(), admin.getSelectedBank(getState())?.id];
  };

  test.each([
    ['loads the banks first', 'b1', { success: true, banks: [{ id: 'b1', accountId: 'A1' }] }, ['Admin/Bank', 'b1']],
    ['opens the list of banks when loading fails', 'b1', { success: false }, ['Admin/Banks', undefined]],
    ['adds a bank when it has no id', '', new Error('not asked'), ['BankingPlaidStart', undefined]],
  ])('%s', async (_, bankId, reply, expected) => {
    expect(await follow(bankId, reply)).toEqual(expected);
  });
});
