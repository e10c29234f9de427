/*
 * Runs the service through a simulated year and tests that what it tells customers comes true.
 * Each evening the test places the orders of that day, then `passDay` notes the upcoming promises,
 * moves the clock by 24 hours and compares them with what happened. Orders and daily checks share
 * one `life`, whose world they read and change, so they must run one after another. Broken
 * promises are collected in a map rather than thrown, and the test asserts at the end that it is
 * empty.
 */
import { graphql } from 'graphql';

import { getTimingLabel } from '../src/areas/Withdrawals/flow/timing';
import { createBackend } from './backend';
import { createServiceSchema } from './schema';
import { ownerOf } from './world/accounts';
import { demo } from './world/investors';
import type { Moment } from './world/types';
import { exactDollars, longDate } from './world/wording';

/** Exchange holidays on weekdays. */
const holidays: Record<string, string> = {
  2026: '04-03 05-25 06-19 07-03 09-07 11-26 12-25',
  2027: '01-01 01-18 02-15 03-26',
};
/**
 * First trading days of the quarters. The one in January is the 4th, because the 1st is a holiday
 * and a weekend follows.
 */
const feeDays = ['2026-04-01', '2026-07-01', '2026-10-01', '2027-01-04', '2027-04-01'];

/**
 * The Canadian format is like `2026-03-19`, so dates can be compared as plain strings.
 */
const newYork = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/New_York' });
const dateOf = (time: Moment) => newYork.format(time);
const isoDate = (time: string | number) => new Date(time).toISOString().slice(0, 10);
const later = (date: string, days: number) => isoDate(Date.parse(date) + days * 86_400_000);
const inWords = (date: string) => longDate(Date.parse(`${date}T17:00Z`));
/**
 * Sunday is 0 and Saturday 6, so both leave no remainder. In a year without an entry only weekends
 * count as closed.
 */
const isClosed = (date: string) =>
  new Date(date).getUTCDay() % 6 === 0 || holidays[date.slice(0, 4)]?.includes(date.slice(5)) === true;

interface Promised {
  id: string;
  date: string;
  text: string;
}

/** A service that advances day by day, with a list of its broken promises. */
const live = () => {
  const backend = createBackend();
  const { world } = backend;
  const schema = createServiceSchema({ backend });
  const broken = new Map<string, string>();
  // An evening on which a phone that follows Greenwich has the next day already.
  backend.passHours(5);
  const today = () => dateOf(world.now);

  /** Sends a request as the owner of an account, and passes the confirmation if one is needed. */
  const runQuery = async (
    accountId: string,
    source: string,
    variables: object = {},
    mfaToken?: string,
  ): Promise<any> => {
    const headers: Record<string, string | undefined> = {
      'velor-mfa-token': mfaToken,
      'velor-mfa-code': demo.codes.Sms,
    };
    const contextValue = backend.contextFor(ownerOf(world, accountId), (name) => headers[name]);
    const variableValues = { accountId, ...variables };
    const { data, errors: [error] = [] } = await graphql({ schema, source, variableValues, contextValue });
    const wanted = error?.extensions['mfaToken'];
    // Repeats the request once with the token from the error. If the second try asks again, the
    // error is passed on, so this can't loop.
    if (typeof wanted === 'string' && !mfaToken) return runQuery(accountId, source, variables, wanted);
    return error ? Promise.reject(error) : data;
  };

  const check = (isKept: boolean, what: string) => {
    // Keeps the first day on which a promise broke. `passDay` can meet the same text on many
    // evenings, and it is listed once.
    if (!isKept && !broken.has(what)) broken.set(what, today());
  };

  /** Next day with a date such as "Mar 21". */
  const nextDate = (name: string) => {
    // The names carry no year, so both candidates are built. On 2026-12-30, `Jan 4` gives
    // 2026-01-04, which is past, and so 2027-01-04. Today itself still counts as next.
    const [thisYear, nextYear] = [0, 1].map((years) => isoDate(`${name} ${Number(today().slice(0, 4)) + years} UTC`));
    return thisYear! < today() ? nextYear! : thisYear!;
  };

  const dateIn = (text: string) => {
    // The pattern has plain spaces, so non-breaking ones are replaced first. Returning a list of
    // one date or none lets the caller drop undated rows with `flatMap`.
    const named = /(?:Expected|Next|until) (\w+ \d+)/.exec(text.replaceAll('\u00A0', ' '))?.[1];
    return named ? [nextDate(named)] : [];
  };

  /** Everything listed as upcoming. */
  const promises = async (accountId: string): Promise<Promised[]> => {
    const { recentActivity } = await runQuery(
      accountId,
      'query ($accountId: String!) { recentActivity(accountId: $accountId) { rows { rowId header subheader } } }',
    );
    return recentActivity.rows.flatMap(({ rowId: id, header, subheader }: Record<string, string>) =>
      dateIn(subheader!).map((date) => ({ id, date, text: `${accountId}: ${header} · ${subheader}` })),
    );
  };

  /** Whether the movement changed today. An issue counts, because it tells where the money is. */
  const happens = (id: string) =>
    world.movements.some(
      (m) =>
        ([m.id, m.systemIntentId].includes(id) && m.done && dateOf(m.done) === today()) ||
        (m.recurringId === id && dateOf(m.created) === today()),
    ) || world.rollovers.some((r) => r.id === id && r.status === 'Completed' && dateOf(r.due) === today());

  const passDay = async (accountIds: string[]) => {
    // Read before the clock moves: afterwards a kept promise may no longer be listed as upcoming.
    const said = (await Promise.all(accountIds.map(promises))).flat();
    backend.passHours(24);
    for (const { id, date, text } of said) {
      check(!isClosed(date), `there is no trading on the day of “${text}”`);
      const isDue = date === today();
      // Tests both directions. A promise for Monday, read on Friday evening, must bring nothing on
      // Saturday, and one read on Sunday evening must bring something on Monday.
      check(happens(id) === isDue, `${isDue ? 'nothing came of' : 'another day than that brought'} “${text}”`);
    }
  };
  return { backend, world, today, runQuery, check, broken, nextDate, promises, passDay };
};

type Order = (accountId: string, life: ReturnType<typeof live>) => Promise<unknown>;

/** The app announces calendar days. If none of them is a trading day, the money arrives earlier. */
const withdraw =
  (to: 'cash' | 'bank'): Order =>
  async (accountId, { world, runQuery, check, nextDate, promises }) => {
    const sourceId = `bank-${accountId}`;
    const { aml } = await runQuery(
      accountId,
      `query ($accountId: String!, $sourceId: String!) {
        aml(accountId: $accountId, amount: 100, sourceId: $sourceId) { inHold holdExpiration } }`,
      { sourceId },
    );
    const { withdraw: made } = await runQuery(
      accountId,
      `mutation ($accountId: String!, $destination: Destination!, $sourceId: String) {
        withdraw(accountId: $accountId, destination: $destination, sourceId: $sourceId, strategyKey: "corestone",
          amount: 100, type: dollars, reason: "") { summary { id } } }`,
      to === 'cash' ? { destination: 'cash' } : { destination: 'external', sourceId },
    );
    const hold = to === 'bank' ? aml : undefined;
    const promised = getTimingLabel(
      undefined,
      { type: to === 'cash' ? 'cash' : 'external' },
      hold,
      new Date(world.now),
    );
    const [first, last] = promised.split(' - ').map(nextDate) as [string, string];
    const { date, text } = (await promises(accountId)).find(({ id }) => id === made.summary.id)!;
    // Looks at up to three days of the announced range. From Saturday 2026-03-21 to Sunday
    // 2026-03-22 it finds no trading day, so without a hold a payment on Friday the 20th is
    // accepted. A date after the range never is.
    const hasTrading = [0, 1, 2].some((days) => later(first, days) <= last && !isClosed(later(first, days)));
    const isKept = date <= last && (date >= first || !(hasTrading || hold?.inHold));
    check(isKept, `“${promised}” was told before “${text}”`);
  };

/** A deposit must warn before it delays pending withdrawals to the bank. */
const deposit =
  (isDelay: boolean): Order =>
  async (accountId, { runQuery, check, promises }) => {
    const sourceId = `bank-${accountId}`;
    // Finds the first upcoming withdrawal of the account. There must be one, so an order to
    // withdraw has to come before a deposit.
    const leaving = async () => (await promises(accountId)).find(({ text }) => text.includes('withdrawal'))!;
    const before = await leaving();
    const { amlFromDeposit: warning } = await runQuery(
      accountId,
      `query ($accountId: String!, $sourceId: String!) {
        amlFromDeposit(accountId: $accountId, amount: 500, sourceId: $sourceId) { inHold holdExpiration } }`,
      { sourceId },
    );
    await runQuery(
      accountId,
      `mutation ($accountId: String!, $sourceId: String!) {
        deposit(accountId: $accountId, externalDeposit: { source: external, sourceId: $sourceId, amount: 500,
          destinations: [{ destination: "corestone", amount: 500, percent: 1 }] }) { systemIntentId } }`,
      { sourceId },
    );
    const { date, text } = await leaving();
    const end = warning.holdExpiration;
    check(
      warning.inHold === isDelay,
      `a deposit ${isDelay ? 'doesn’t warn' : 'warns for nothing'} of “${before.text}”`,
    );
    // With a hold, the withdrawal must move to a later day, at the end of the hold or at most two
    // days after it: until 2026-04-14 allows up to 2026-04-16. Without one, its date must not
    // change.
    check(
      warning.inHold ? date > before.date && date >= end && date <= later(end, 2) : date === before.date,
      `after a hold until ${end} “${before.text}” became “${text}”`,
    );
  };

type Schedule = { style: 'days'; days: number[] } | { style: 'interval'; intervalCount: number; dayOfWeek: string };
const monthly = (...days: number[]): Schedule => ({ style: 'days', days });
const weekly = (dayOfWeek: string): Schedule => ({ style: 'interval', intervalCount: 1, dayOfWeek });

/** Creates a recurring deposit, or changes the existing one. */
const repeat =
  (amount: number, schedule: Schedule, strategy = 'corestone'): Order =>
  async (accountId, { world, runQuery, check }) => {
    const sourceId = `bank-${accountId}`;
    const destinations = [{ destination: strategy, amount, percent: 1 }];
    // `former` is the account's active recurring deposit, if there is one. Passing it asks for a
    // replacement rather than a second one.
    const { recurringDeposit } = await runQuery(
      accountId,
      `mutation ($accountId: String!, $order: ExternalDepositInput!, $schedule: RecurringDepositInput!, $former: String) {
        recurringDeposit(accountId: $accountId, externalDeposit: $order, recurringDeposit: $schedule,
          transferToReplace: $former) { summary { id } } }`,
      {
        order: { source: 'external', sourceId, amount, destinations },
        schedule,
        former: world.recurring.find((one) => one.accountId === accountId && one.status === 'active')?.id,
      },
    );
    const { id } = recurringDeposit.summary;
    // Undefined if this recurring deposit has no movement yet. Then there is no due date to
    // compare, and the check below passes.
    const begun = world.movements.find(({ recurringId }) => recurringId === id);

    const { transactionHistory } = await runQuery(
      accountId,
      `query ($accountId: String!, $id: String!) {
        transactionHistory(accountId: $accountId, movementId: $id) { timelineSteps { details } } }`,
      { id },
    );
    const next = transactionHistory.timelineSteps[1].details;
    check(!begun || next === `Expected ${longDate(begun.due)}`, `$${amount} are on their way, but next is “${next}”`);
  };

const rollOver: Order = async (accountId, { today, runQuery, check }) => {
  const { retirementRollover } = await runQuery(
    accountId,
    `query ($accountId: String!) { retirementRollover(accountId: $accountId, retirementType: IRA, input: {
      rolloverAccountInfo: { rolloverType: ira_roth, providerId: "copperline", rolloverAccountNumber: "1234-5678",
        rolloverNameOnAccount: "Ada Byron", requestId: "one" } }) {
      bodySection { ... on TimelineSteps { timelineSteps { details } } } } }`,
  );
  const requested = retirementRollover.bodySection[0].timelineSteps[0].details;
  // The date told must be the one in New York, even when UTC is already a day ahead.
  check(requested === inWords(today()), `a rollover was requested on ${requested}, it says`);
};

/**
 * Changes the world directly, without a request. Between its two uses in `orders` lie a 31st and a
 * 1st, the days of B1's recurring deposit, so they fall in the time of the broken link.
 */
const link =
  (linkStatus: 'linked' | 'authInvalid'): Order =>
  async (accountId, { world }) =>
    void Object.assign(
      world.banks.find((bank) => bank.accountId === accountId)!,
      { linkStatus },
    );

/**
 * Orders of the same evening run in the order of this list, and some depend on earlier ones: the
 * deposits need the withdrawal of 2026-04-06, and a later `repeat` for B1 replaces the former one.
 * An evening outside the test's year would be passed over without a failure.
 */
const orders: [evening: string, accountId: string, order: Order][] = [
  // Two to three days after a Thursday are a weekend.
  ['2026-03-19', 'A1', withdraw('cash')],
  ['2026-03-20', 'A1', withdraw('bank')],
  // Reaches the yearly limit in April.
  ['2026-03-24', 'A2', repeat(900, weekly('Wednesday'), 'velor-passive')],
  // Both runs fall on the same close, or on holidays.
  ['2026-03-30', 'B1', repeat(250, monthly(1, 31))],
  ['2026-04-06', 'A1', withdraw('bank')],
  ['2026-04-07', 'A1', deposit(true)],
  // A second deposit doesn't extend the hold further.
  ['2026-04-07', 'A1', deposit(false)],
  // The hold ends before the money would arrive.
  ['2026-04-13', 'A1', withdraw('bank')],
  ['2026-05-20', 'B1', link('authInvalid')],
  ['2026-06-10', 'B1', link('linked')],
  ['2026-09-23', 'A1', withdraw('bank')],
  ['2027-01-03', 'A2', rollOver],
  // Created and changed twice on the evening of its own weekday.
  ['2027-01-11', 'B1', repeat(300, weekly('Monday'))],
  ['2027-01-11', 'B1', repeat(350, weekly('Monday'))],
  ['2027-01-11', 'B1', repeat(400, weekly('Monday'))],
  // The sixth of March is a Saturday.
  ['2027-02-10', 'B1', repeat(250, monthly(6))],
];

test('for a year everything happens on the announced day, and never on a day without trading', async () => {
  const life = live();
  const { world, today, runQuery, check, broken } = life;
  // Movements that exist at the start are left out of the last assertion. They are told apart by
  // object identity.
  const before = new Set(world.movements);
  const feeNow = async () => {
    const { feesSchedule } = await runQuery(
      'F1',
      'query ($accountId: String!) { feesSchedule(accountId: $accountId) { feeSummarySection { rows { title value } } } }',
    );
    const { value } = feesSchedule.feeSummarySection.rows.find(({ title }: { title: string }) => title === 'Amount');
    return Number(value.replaceAll(/[$,]/g, ''));
  };

  while (today() < '2027-04-10') {
    for (const [evening, accountId, order] of orders) if (evening === today()) await order(accountId, life);
    // The yearly estimate is read on the evening before a fee day. On other evenings it is 0, and
    // then the check below demands that F1 pays nothing.
    const yearly = feeDays.includes(later(today(), 1)) ? await feeNow() : 0;
    await life.passDay(['A1', 'A2', 'B1']);
    const fee = world.movements.find(
      ({ kind, accountId, created }) => kind === 'fee' && accountId === 'F1' && dateOf(created) === today(),
    );
    // The estimate may differ, because prices move until the close.
    const isRight = Math.abs((fee?.amount ?? 0) - yearly / 4) <= yearly / 100;
    // The fee may miss a quarter of the estimate by 1% of the year: for $400 a year, $96 to $104
    // pass.
    check(isRight, `a fee of ${exactDollars(fee?.amount ?? 0)}, where ${exactDollars(yearly)} a year were told`);
  }
  expect([...broken].map(([what, date]) => `${date}: ${what}`)).toEqual([]);

  // Covers new movements of all accounts, also those that no promise named. Ones that are not done
  // have no time and are skipped.
  const done = world.movements.filter((movement) => !before.has(movement)).map((movement) => movement.done);
  expect(done.filter((time) => time && isClosed(dateOf(time)))).toEqual([]);
});
