import { runQuery, call, type RunningService, startService } from '../testing';
import { DAY } from '../world/calendar';
import { accountTotal } from '../world/portfolio';
import { newRollover } from '../world/rollovers';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const lena = 'lena@example.com';

const close = (accountId: string, bank = 'undefined', reason = 'null', iraReason = 'null', signedInAs = lena) =>
  call(service, `/account/${accountId}/liquidate/${bank}?reason=${reason}&iraReason=${iraReason}`, {
    signedInAs,
    body: {},
  });

test.each([
  ['while a deposit is on its way', ['A1', 'bank-A1', 'other', 'null', 'ada@example.com'], 'still on its way'],
  ['with money and no bank', ['L1', 'undefined', 'other'], 'choose a bank'],
  ['with the bank of another account', ['L1', 'bank-L2', 'other'], 'not linked to this account'],
  ['with money and no reason', ['L1', 'bank-L1'], 'tell us why'],
  ['with two reasons', ['L2', 'bank-L2', 'other', 'PREMATURE'], 'tell us why'],
  ['with a tax code that does not fit its owner', ['L2', 'bank-L2', 'null', 'NORMAL'], 'does not fit'],
  ['of somebody else', ['A3', 'bank-A3', 'other'], 'could not find'],
] as const)('closing an account %s is refused and changes nothing', async (_, [account, ...choices], message) => {
  const before = JSON.stringify(service.world);
  const reply = await close(account, ...choices);
  expect(reply).toMatchObject({ success: false, errorMsg: expect.stringContaining(message) });
  expect(JSON.stringify(service.world)).toBe(before);
});

test('the first page tells why an account can’t be closed now, even an empty one', async () => {
  const page = async (accountId: string, email: string) => {
    const query = `{ closeAccountScreenCopy(accountId: "${accountId}") { bodyText ctaText } }`;
    return (await runQuery(query, email, service.backend)).closeAccountScreenCopy;
  };
  expect(await page('A1', 'ada@example.com')).toEqual({
    bodyText: expect.stringMatching(/^A deposit into this account is still on its way/),
    ctaText: '',
  });
  const rollover = { id: 'roll', accountId: 'L3', provider: 'Copperline', amount: 5000 };
  expect((await page('L3', lena)).ctaText).toBe('Close Account');
  service.world.rollovers.push(newRollover(service.world, rollover));
  expect((await page('L3', lena)).bodyText).toMatch(/^Money is still on its way into this account/);
});

test('closing sells everything for the account’s bank, and can’t be canceled', async () => {
  const { world, backend } = service;
  const bank = world.banks.find(({ id }) => id === 'bank-L2')!;
  bank.income = 0;
  const { balance } = bank;
  const worth = accountTotal(world, 'L2');
  expect((await close('L2', 'bank-L2', 'null', 'PREMATURE')).success).toBe(true);
  expect((await close('L2', 'bank-L2', 'null', 'PREMATURE')).errorMsg).toContain('closed already');

  const { user } = await runQuery('{ user { accounts { accountId } } }', lena, backend);
  expect(user.accounts).toEqual([{ accountId: 'L1' }, { accountId: 'L3' }]);
  const warningAtHome = async () =>
    (await runQuery('{ homeWarningBanner { title } }', lena, backend)).homeWarningBanner;
  expect((await warningAtHome()).title).toMatch(/^\$[\d,.]+ on its way to .+, expected\sMar\s31$/);
  const [sale, ...others] = world.movements.filter((m) => m.accountId === 'L2' && m.status === 'Pending');
  expect(others).toEqual([]);
  const canceled = await call(service, `/cash/cancel/${sale!.id}`, { signedInAs: lena, method: 'DELETE' });
  expect(canceled.success).toBe(false);

  // The only strategy pays out at the end of the quarter.
  while (sale!.status === 'Pending' && world.now < sale!.created + 30 * DAY) service.passDays(1);
  expect(accountTotal(world, 'L2')).toBe(0);
  expect(await warningAtHome()).toBeNull();
  const arrived = bank.balance - balance;
  expect(arrived).toBeCloseTo(sale!.amount, 2);
  expect(Math.abs(arrived - (worth - 25))).toBeLessThan(worth * 0.05);

  service.passDays(60);
  const { documents } = await runQuery(
    '{ documents { statements { statements { accountId title } } } }',
    lena,
    backend,
  );
  const own = documents.statements.statements.filter((one: { accountId: string }) => one.accountId === 'L2');
  expect(own[0].title).toBe('March 2026');
});

test('an investor who has closed all accounts is asked to open another one', async () => {
  const { findInvestor, backend } = service;
  await close('L3');
  await close('L2', 'bank-L2', 'null', 'PREMATURE');
  expect(findInvestor(lena)?.state).toBe('client');
  expect((await close('L1', 'bank-L1', 'other')).success).toBe(true);
  const { title } = (await runQuery('{ homeWarningBanner { title } }', lena, backend)).homeWarningBanner;
  expect(title.split('\n')).toEqual([
    expect.stringMatching(/^\$12,371 on its way to Harbor Checking ••••1158, expected\sMar\s31$/),
    expect.stringMatching(/^\$1,284,\d+\.\d\d on its way to Casco Bay .+ ••••7720$/),
    expect.stringMatching(/^\$1,222,\d+\.\d\d by Mar 19$/),
    expect.stringMatching(/^\$61,\d+\.\d\d by Mar 31$/),
  ]);
  expect(findInvestor(lena)?.state).toBe('churned');
  const action = 'action { ... on NavigateToScreenUiAction { destination { screenId } } }';
  const header = `... on UiHomeScreenHeader { data { v2 { primaryAction { text ${action} } } } }`;
  const { uiHomeScreen } = await runQuery(`{ uiHomeScreen { fallback sections { ${header} } } }`, lena, backend);
  expect(uiHomeScreen.fallback).toBe(false);
  expect(uiHomeScreen.sections[0].data.v2.primaryAction).toEqual({
    text: 'Open your account',
    action: { destination: { screenId: 'OnboardAccountType' } },
  });
});
