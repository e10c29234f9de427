import { runQuery, call as callService, type RunningService, startService } from '../testing';
import { holdingsOf, performanceOf, valueOf } from '../world/portfolio';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const as = (signedInAs: string) => (path: string, body?: object) => callService(service, path, { signedInAs, body });

const gwen = as('gwen@example.com');
const claim = (strategyKey: string) => gwen('/referrals/reward/gwen-reward-lea/claim', { strategyKey });

const deposit = (email: string, accountId: string, amount: number) =>
  runQuery(
    `mutation { deposit(accountId: "${accountId}", externalDeposit: { source: external, sourceId: "bank-${accountId}",
      amount: ${amount}, destinations: [{ destination: "corestone", amount: ${amount}, percent: 1 }] }) { firstTimeFunded } }`,
    email,
    service.backend,
  );

test('a reward is paid once, into a strategy that is held, and doesn’t count as performance', async () => {
  expect(await claim('coinvault')).toMatchObject({ success: false });
  expect(await claim('farwater')).toMatchObject({ success: false });
  expect(await claim('uplands')).toMatchObject({ success: true });
  expect(await claim('uplands')).toMatchObject({ success: false, errorMsg: expect.stringContaining('already') });

  const { rows } = (
    await runQuery('{ recentActivity(accountId: "G1") { rows { rowId } } }', 'gwen@example.com', service.backend)
  ).recentActivity;
  expect(rows).toEqual([]);

  const other = await startService();
  other.passDays(1);
  service.passDays(1);
  const { world } = service;
  expect(valueOf(world, 'G1', 'uplands') - valueOf(other.world, 'G1', 'uplands')).toBeCloseTo(1250, 2);
  const scope = (from: typeof world) => performanceOf(from, holdingsOf(from, ['G1']), 'd1').dollars;
  expect(scope(world)).toBeCloseTo(scope(other.world), 2);
  await other.stop();
});

test('an investor without an account, or without money in it, is told the next step', async () => {
  const nia = as('nia+gift@example.com');
  const nextStep = async () => (await nia('/user/v2/referrals')).rewardInfo.cantClaimInfo?.button.action;
  expect(await nextStep()).toBe('CREATE_INDIVIDUAL_ACCOUNT');
  const profile = {
    accountType: 'individual',
    address: { line1: '1 New Street', line2: '', city: 'Ithaca', state: 'NY', zipCode: '14850' },
    birthday: '1998-11-08',
    ssn: '987-65-1357',
    phone: '5552223344',
  };
  const { accountId } = await nia('/profile', { profile, skipSSNCheck: false });
  expect(await nextStep()).toBe('FUND_ACCOUNT');
  const { gifts } = await nia('/gifts');
  expect(gifts[0]).toMatchObject({ status: 'claimed', summary: { transaction: { summary: { accountId } } } });
});

test('a gift card is sent once, and not after it has expired', async () => {
  const request = { toEmail: 'tom@example.com', customizations: { toName: 'Tom', fromName: 'Gwen', message: '' } };
  const send = (giftId: string) => gwen(`/gifts/${giftId}/send`, request);
  expect(await send('gift-small')).toMatchObject({ success: true, gift: { status: 'sent' } });
  expect(await send('gift-small')).toMatchObject({ success: false });
  service.passDays(60);
  expect(await send('gift-large')).toMatchObject({ success: false, errorMsg: expect.stringContaining('expired') });
  expect(await gwen('/gifts')).toMatchObject({ promoInfo: { title: 'Gift cards' } });
  expect(service.mail).toEqual([expect.objectContaining({ to: 'tom@example.com' })]);
});

test('a promo code is linked once, and the next settled deposit earns its reward', async () => {
  const ben = as('ben@example.com');
  expect(await ben('/promo-codes/WINTER25/link', {})).toMatchObject({ errorMsg: expect.stringContaining('expired') });
  expect(await ben('/promo-codes/__proto__/link', {})).toMatchObject({ success: false });
  expect(await ben('/promo-codes/SPRING50/link', {})).toMatchObject({ claim: { copy: { statusLabel: 'Pending' } } });
  expect(await ben('/promo-codes/SPRING50/link', {})).toMatchObject({ success: false });
  service.passDays(1);
  const before = valueOf(service.world, 'B1', 'cash');
  await deposit('ben@example.com', 'B1', 500);
  service.passDays(2);
  expect(valueOf(service.world, 'B1', 'cash') - before).toBeGreaterThanOrEqual(50);
  expect(valueOf(service.world, 'B1', 'cash') - before).toBeLessThan(60);
  expect((await ben('/promo-codes/')).claim.copy.statusLabel).toBe('Redeemed');
});
