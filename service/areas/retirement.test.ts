import { createBackend } from '../backend';
import { bookCall, findCallPage } from '../callPage';
import { runQuery, call, startService } from '../testing';
import { findAccount } from '../world/accounts';
import { valueOf } from '../world/portfolio';
import { payReward } from '../world/settlement';

const page = (info: object, accountId = 'I3') => `{ retirementRollover(retirementType: IRA, accountId: "${accountId}",
  input: { rolloverAccountInfo: { ${Object.entries(info)
    .map(([name, value]) => `${name}: ${name === 'rolloverType' ? value : JSON.stringify(value)}`)
    .join(', ')} } }) { title primaryCta { text } secondaryCta { text } } }`;

const whole = {
  rolloverType: 'ira_traditional',
  providerId: 'copperline',
  rolloverAccountNumber: 'AB12-CD34',
  rolloverNameOnAccount: 'Ivy Marsh',
};

const ivy = 'ivy@example.com';

test('a rollover starts once, completes a step at each close, and isn’t a contribution', async () => {
  const backend = createBackend();
  const own = () => backend.world.rollovers.filter(({ accountId }) => accountId === 'I3');
  const show = async (info: object) => (await runQuery(page(info), ivy, backend)).retirementRollover.title;
  expect(await show({ rolloverType: 'ira_traditional', providerId: 'copperline' })).toMatch(
    /Your account at Copperline/,
  );
  expect(await show(whole)).toBe('Is this right?');
  expect(own()).toEqual([]);

  const started = await show({ ...whole, requestId: 'first' });
  expect(started).toMatch(/is on its way$/);
  expect(await show({ ...whole, requestId: 'first' })).toBe(started);
  expect(await show({ ...whole, requestId: 'second' })).toMatch(/on its way already/);
  expect(own()).toHaveLength(1);

  backend.passDays(3);
  expect(valueOf(backend.world, 'I3', 'cash')).toBe(0);
  backend.passDays(1);
  expect(valueOf(backend.world, 'I3', 'cash')).toBeCloseTo(own()[0]!.amount, 2);
  const movement = backend.world.movements.find(({ accountId, kind }) => accountId === 'I3' && kind === 'rollover');
  expect(movement).toMatchObject({ to: 'cash', status: 'Completed' });
  expect(movement!.contributionYear).toBeUndefined();
});

test.each([
  ['a foreign account', 'A2', {}, /could not find that account/],
  ['an account that is no IRA', 'I1', {}, /Only an IRA/],
  ['money of another tax kind', 'I2', {}, /tax kind/],
  ['half a number', 'I3', { rolloverAccountNumber: 'AB12' }, /number/],
  ['an account that takes no deposits', 'I3', {}, /cannot take deposits/, [{ type: 'locked', reason: 'review' }]],
])('no rollover starts for %s', async (_, accountId, changes, message, restrictions = []) => {
  const backend = createBackend();
  backend.findInvestor(ivy)!.restrictions = restrictions;
  const before = backend.world.rollovers.length;
  await expect(runQuery(page({ ...whole, ...changes, requestId: 'x' }, accountId), ivy, backend)).rejects.toThrow(
    message,
  );
  expect(backend.world.rollovers).toHaveLength(before);
});

test('an intent is stored once and refused for closed accounts; a rollover can be canceled until the money is sent', async () => {
  const service = await startService();
  try {
    const { world, mail } = service;
    const tom = 'tom@example.com';
    const intent = { accountId: 'TO2', fundingType: 'rollover', retirementType: 'ira', rolloverType: 'ira_roth' };
    const send = (body: object) => call(service, '/transfer/rollover', { signedInAs: tom, body });
    expect(await send(intent)).toMatchObject({ success: true });
    expect(await send(intent)).toMatchObject({ success: true });
    expect(await send({ ...intent, accountId: 'TO1' })).toMatchObject({ success: false });
    expect(mail).toHaveLength(1);
    service.passHours(1);
    expect(await send(intent)).toMatchObject({ success: true });
    expect(mail).toHaveLength(2);

    const cancel = (id: string) =>
      call(service, `/rollover/cancel-acats/ACT-${id}`, { signedInAs: tom, method: 'DELETE' });
    expect(await cancel('roll-tom-sent')).toMatchObject({ success: false });
    expect(await cancel('roll-tom')).toMatchObject({ success: true });
    expect(await cancel('roll-tom')).toMatchObject({ success: true });
    const states = world.rollovers.filter(({ accountId }) => accountId === 'TO2').map(({ status }) => status);
    expect(states).toEqual(['Canceled', 'Pending']);
    const { activityCenter } = await runQuery('{ activityCenter { activities { title } } }', tom, service.backend);
    expect(activityCenter.activities[0].title).toBe('Rollover of $1,284,300.55 canceled');

    // The other rollover is invested as requested.
    service.passDays(1);
    expect(valueOf(world, 'TO2', 'corestone')).toBe(0);
    service.passDays(1);
    expect(valueOf(world, 'TO2', 'corestone')).toBeGreaterThan(18_000);
    expect(world.investmentIntents).toEqual([]);
  } finally {
    await service.stop();
  }
});

test('the chosen investment applies to each pending rollover', () => {
  const { world, passDays } = createBackend();
  const cash = () => valueOf(world, 'TO2', 'cash');
  passDays(5);
  const [large, small] = world.rollovers.filter(({ accountId }) => accountId === 'TO2');
  expect([large!.status, small!.status]).toEqual(['Completed', 'Completed']);
  // A tenth of both amounts was to stay as cash.
  expect(cash()).toBeGreaterThan((large!.amount + small!.amount) / 10 - 1);
  expect(cash()).toBeLessThan((large!.amount + small!.amount) / 9);
  expect(world.investmentIntents).toEqual([]);
});

test('the money of a rollover is offered until it is invested, whatever other cash there is', async () => {
  const backend = createBackend();
  const { world, passDays } = backend;
  const offered = async () => {
    const { retirementRolloverActivity } = await runQuery(
      '{ retirementRolloverActivity(accountId: "A2") { rows { transferId status } } }',
      'ada@example.com',
      backend,
    );
    return retirementRolloverActivity.rows.flatMap(({ transferId, status }: Record<string, string>) =>
      status === 'FUNDS_AVAILABLE' ? transferId : [],
    );
  };
  passDays(4);
  // The earlier rollover of $7,000 was never held as cash.
  expect(await offered()).toEqual(['roll-running']);
  const { amount } = world.rollovers.find(({ id }) => id === 'roll-running')!;
  const destinations = `[{ destination: "velor-passive", amount: ${amount}, percent: 1 }]`;
  const invest = `mutation { deposit(accountId: "A2", cashDeposit: { source: cash, amount: ${amount}, userRolloverId: "roll-running",
    destinations: ${destinations} }) { summary { id } } }`;
  await runQuery(invest, 'ada@example.com', backend);
  payReward(world, findAccount(world, 'A2')!, { amount: 20_000, source: 'A prize' });
  passDays(1);
  expect(await offered()).toEqual([]);
});

test('a booked call shows the stored data, whatever its link claims', async () => {
  const callPage = 'http://web.example/book-a-call';
  const [, choice] = /formaction="([^"]+)">December 28, 2026, 10:00 AM in New York</.exec(
    findCallPage(new URL(`${callPage}?now=2026-12-24T15:00:00Z`))!,
  )!;
  const wayBack = bookCall(new URL(choice!.replace('&amp;', '&'), callPage), 'iPhone')!;
  const show = async (inviteeUuid: string) => {
    const meeting = `inviteeUuid: "${inviteeUuid}", assignedTo: "Call 555-0100", accountProvider: "X", dateOfMeeting: "2026-03-17"`;
    const { retirementRollover } = await runQuery(
      `{ retirementRollover(retirementType: EMPLOYER_SPONSORED_401K, accountId: "I3",
        input: { bookedMeetingInfo: { ${meeting} } }) { title subtitle } }`,
      ivy,
    );
    return Object.values(retirementRollover).join(': ');
  };
  expect(await show(new URL(wayBack).searchParams.get('inviteeUuid')!)).toMatch(/^Your call is booked: Maya Lind/);
  expect(await show('made-up')).toMatch(/^We know of no such call/);
});
