/*
 * Builds the lists of an investor's documents from the ledger, and one document as a PDF when its
 * address is opened. Each builder in `kinds` turns the world and the investor's accounts into
 * documents with an id, a time, titles and a function for the figures. Nothing is stored:
 * `documentsFor` runs a builder to list signed addresses, and `findPersonalDocument` runs it again
 * to find the id. An id must therefore come out the same on both runs, or a listed address leads
 * nowhere.
 */
import type { Backend } from '../backend.ts';
import { type Figures, makePdf } from '../pictures/pdf.ts';
import { findAccount } from '../world/accounts.ts';
import { interestPayments } from '../world/activity.ts';
import { closeTime, dateOf, dayAt } from '../world/calendar.ts';
import { isIra } from '../world/contributions.ts';
import { cents, holdingsOf, strategyKeys, today, totalOn, yearOf } from '../world/portfolio.ts';
import { iso } from '../world/records.ts';
import type { Account, Investor, Movement, World } from '../world/types.ts';
import { exactDollars, is60DayRollover, longDate, placeName, titleOf } from '../world/wording.ts';

// Documents for investors, generated from the ledger.

interface Document {
  id: string;
  account?: Account;
  time: number;
  title: string;
  subtitle: string;
  /**
   * A function, so that a list costs no calculation of figures. Only the document that is opened
   * has it called.
   */
  figures: () => Figures;
}

const newestFirst = (documents: Document[]) => documents.toSorted((one, other) => other.time - one.time);

/** Last trading day of each completed month since then. */
const monthEnds = (world: World, opened: number) => {
  const ends: number[] = [];
  const date = new Date(dateOf(dayAt(opened)));
  const now = dateOf(today(world));
  // The month may run past 11, as `Date.UTC` carries it into the next year. For an account opened
  // in November 2023 the first round gives 1 December 2023, and the second, with month 12, gives 1
  // January 2024.
  for (let month = date.getUTCMonth() + 1; ; month++) {
    const next = Date.UTC(date.getUTCFullYear(), month, 1);
    // The only way out of the loop. A month counts as completed once the first day of the next one
    // has been reached.
    if (next > now) return ends;
    // One millisecond before the next month still lies in the month that ended.
    ends.push(dayAt(next - 1));
  }
};

const valuesOn = (world: World, { accountId }: Account, day: number): Figures =>
  strategyKeys.flatMap((key) => {
    // Strategies worth nothing on that day get no line.
    const value = totalOn(holdingsOf(world, [accountId], [key]), day);
    return value ? [[placeName(world, accountId, key), exactDollars(value)]] : [];
  });

const statementFigures = (world: World, account: Account, end: number): Figures => {
  const holdings = holdingsOf(world, [account.accountId]);
  const month = new Date(dateOf(end));
  // Day 0 of a month is the last day of the month before: for an end in March 2024 this starts
  // from 29 February 2024.
  const before = dayAt(Date.UTC(month.getUTCFullYear(), month.getUTCMonth(), 0));
  const [opening, closing] = [totalOn(holdings, before), totalOn(holdings, end)];
  // Entries of the day `before` are left out because the opening value covers them already; those
  // of the last day count. With 1,000 at the start, 1,250 at the end and 200 moved, the gains are
  // 50.
  const moved = holdings
    .flatMap(({ entries }) => entries)
    .reduce((sum, entry) => (entry.day > before && entry.day <= end ? sum + entry.dollars : sum), 0);
  return [
    ['Account', `${account.label}, ${account.number}`],
    ['Value at the start', exactDollars(opening)],
    ['Paid in, less taken out', exactDollars(cents(moved))],
    ['Gains and losses', exactDollars(cents(closing - opening - moved))],
    ['Value at the end', exactDollars(closing)],
    ...valuesOn(world, account, end),
  ];
};

const monthOf = (day: number) =>
  new Date(dateOf(day)).toLocaleDateString('en-US', { month: 'long', year: 'numeric', timeZone: 'UTC' });

/** A closed account gets statements until it is empty. */
const isOver = (world: World, { accountId, closedAt = Infinity }: Account, lastEnd: number | undefined) =>
  lastEnd !== undefined && closeTime(lastEnd) >= closedAt && totalOn(holdingsOf(world, [accountId]), lastEnd) === 0;

/**
 * The filter looks at the end of the previous month, so the month in which a closed account
 * becomes empty still gets its statement, and later ones don't. The first month has no predecessor
 * and is always kept.
 */
const statements = (world: World, accounts: Account[]) =>
  accounts.flatMap((account) =>
    monthEnds(world, account.opened)
      .filter((_, place, ends) => !isOver(world, account, ends[place - 1]))
      .map((end): Document => ({
        id: `statement-${account.accountId}-${iso(dateOf(end)).slice(0, 7)}`,
        account,
        time: closeTime(end),
        title: monthOf(end),
        subtitle: account.label,
        figures: () => statementFigures(world, account, end),
      })),
  );

const confirmations = (world: World, accounts: Account[]) =>
  world.movements.flatMap((movement): Document[] => {
    // Only the investor's own accounts are searched, so movements of others find none and drop
    // out, as do those that aren't completed.
    const account = accounts.find(({ accountId }) => accountId === movement.accountId);
    if (!account || movement.status !== 'Completed') return [];
    // A completed movement without a time of completion is dated by when it was due.
    const time = movement.done ?? movement.due;
    const figures = (): Figures => [
      ['Account', `${account.label}, ${account.number}`],
      ['Date', longDate(time)],
      ...movement.parts.map(({ strategy, amount }): Figures[number] => [
        placeName(world, account.accountId, strategy),
        exactDollars(amount),
      ]),
      ['Total', exactDollars(movement.amount)],
    ];
    const subtitle = `${longDate(time)} · ${account.label}`;
    return [{ id: `confirmation-${movement.id}`, account, time, title: titleOf(movement), subtitle, figures }];
  });

/**
 * Past years in which the account has entries, each once. The present year is left out because it
 * isn't over.
 */
const years = (world: World, { accountId }: Account) => {
  const ofEntries = world.entries
    .filter((entry) => entry.accountId === accountId)
    .map(({ day }) => yearOf(closeTime(day)));
  return [...new Set(ofEntries)].filter((year) => year < yearOf(world.now));
};

/**
 * Shared by the tax figures and `contributionYears`, so that a movement which isn't completed
 * counts in neither.
 */
const settledIn = (world: World, { accountId }: Account) =>
  world.movements.filter((one) => one.accountId === accountId && one.status === 'Completed');

/** Contributions for a year are possible until the next April. */
const contributionYears = (world: World, account: Account) =>
  settledIn(world, account).flatMap(({ contributionYear = Infinity }) =>
    contributionYear < yearOf(world.now) ? contributionYear : [],
  );

/**
 * Rounds once, after adding. An empty list gives a sum of zero.
 */
const sumOf = (payments: { amount: number }[]) =>
  exactDollars(cents(payments.reduce((total, { amount }) => total + amount, 0)));

const iraFigures = (settled: Movement[], year: number): Figures => {
  // Rollovers and distributions belong to the year they were completed in, but contributions to
  // the year they were made for. A deposit of February 2024 for 2023 thus counts for 2023. Without
  // a completion time, 0 stands in, the start of the epoch.
  const ofYear = settled.filter(({ done = 0 }) => yearOf(done) === year);
  return [
    ['Contributions', sumOf(settled.filter(({ contributionYear }) => contributionYear === year))],
    ['Rollovers', sumOf(ofYear.filter((one) => one.kind === 'rollover' || is60DayRollover(one)))],
    // Money moved to the account's cash isn't a distribution.
    ['Distributions', sumOf(ofYear.filter(({ kind, to }) => kind === 'withdrawal' && to !== 'cash'))],
  ];
};

/**
 * Taking money out of cash sells nothing, so it adds no proceeds.
 */
const isSale = ({ kind, from }: Movement) => (kind === 'withdrawal' || kind === 'rebalance') && from !== 'cash';

const incomeFigures = (world: World, account: Account, year: number): Figures => {
  const ofYear = settledIn(world, account).filter(({ done = 0 }) => yearOf(done) === year);
  // Dividends can stand among the movements as well as among these payments, so both are added up
  // below. Payments of any other kind count as interest.
  const paid = interestPayments(world, account.accountId).filter((payment) => yearOf(payment.paid) === year);
  const isDividend = ({ kind }: { kind: string }) => kind === 'dividend';
  return [
    ['Dividends', sumOf([...ofYear, ...paid].filter(isDividend))],
    ['Interest', sumOf(paid.filter((payment) => !isDividend(payment)))],
    ['Proceeds of sales', sumOf(ofYear.filter(isSale))],
  ];
};

const taxFigures = (world: World, account: Account, year: number): Figures => [
  ['Account', `${account.label}, ${account.number}`],
  ...(isIra(account) ? iraFigures(settledIn(world, account), year) : incomeFigures(world, account, year)),
];

/**
 * Contribution years add years without entries: an account opened in March 2024 with a deposit for
 * 2023 gets a document for 2023 too. The set keeps a year found in both lists from giving two
 * documents with one id. Month 1 is February, so the date is 1 February of the following year.
 */
const taxDocuments = (world: World, accounts: Account[]) =>
  accounts.flatMap((account) =>
    [...new Set([...years(world, account), ...contributionYears(world, account)])].map((year): Document => ({
      id: `tax-${account.accountId}-${year}`,
      account,
      time: Date.UTC(year + 1, 1, 1),
      title: `${year} Form ${isIra(account) ? '5498' : '1099'}`,
      subtitle: account.label,
      figures: () => taxFigures(world, account, year),
    })),
  );

/**
 * One document for each year, covering all accounts together, so it has no `account` and is listed
 * without an account id or label.
 */
const sharedDocuments = (world: World, accounts: Account[]) =>
  [...new Set(accounts.flatMap((account) => years(world, account)))].map((year): Document => {
    const end = dayAt(Date.UTC(year, 11, 31));
    return {
      id: `review-${year}`,
      time: closeTime(end),
      title: `Your year ${year}`,
      subtitle: 'From your adviser',
      figures: () =>
        accounts.map((account) => [account.label, exactDollars(totalOn(holdingsOf(world, [account.accountId]), end))]),
    };
  });

/**
 * These names are part of the addresses and of what is signed. Renaming one makes the addresses
 * handed out before stop working.
 */
const kinds = { statements, confirmations, taxDocuments, sharedDocuments };

const accountsOf = (world: World, { userId }: Investor) =>
  world.accounts.filter((account) => account.userId === userId);

/** Documents open without a log-in, so their address includes a secret signature. */
const addressOf = ({ tokens }: Backend, kind: string, { userId }: Investor, id: string) => {
  // Kind, investor and id are all signed, so the signature belongs to this one document.
  const name = `${kind}/${userId}/${id}`;
  return `/documents/${name}/${tokens.sign(name)}.pdf`;
};

export const documentsFor = (backend: Backend, investor: Investor, kind: keyof typeof kinds) =>
  newestFirst(kinds[kind](backend.world, accountsOf(backend.world, investor))).map(
    ({ id, account, time, title, subtitle }) => ({
      id,
      accountId: account?.accountId,
      accountLabel: account && findAccount(backend.world, account.accountId)?.label,
      timestamp: iso(time),
      url: addressOf(backend, kind, investor, id),
      title,
      subtitle,
    }),
  );

/** Finds the document for such an address. */
export const findPersonalDocument = (backend: Backend, path: string) => {
  // A path of another form gives an empty match: `userId` is then undefined and no investor is
  // found.
  const [, kind = '', userId, id = ''] = /^\/documents\/(\w+)\/([^/]+)\/([^/]+)\/[\w-]+\.pdf$/.exec(path) ?? [];
  const investor = backend.world.investors.find((one) => one.userId === userId);
  // `Object.hasOwn` comes before the lookup in `kinds`, so an inherited name such as `toString`
  // isn't taken for a builder. Building the address anew and comparing all of it is what checks
  // the signature.
  if (!investor || !Object.hasOwn(kinds, kind) || addressOf(backend, kind, investor, id) !== path) return undefined;
  const all = kinds[kind as keyof typeof kinds](backend.world, accountsOf(backend.world, investor));
  const document = all.find((one) => one.id === id);
  return document && makePdf(`${document.title} · ${document.subtitle}`, document.figures());
};
