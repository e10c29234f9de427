import { closeAccount, newAccount } from './accounts.ts';
import { closeTime, DAY } from './calendar.ts';
import { demo, isoBirthdayOf, newInvestor } from './investors.ts';
import type { Account, Application, Bank, Investor, Moment, RecurringTransfer, World } from './types.ts';

/** The day that a date stands for. Dates are written as if today were 13 March 2026, and move with the real day. */
export type DayOf = (date: string) => number;

type Deposit = [accountId: string, date: string, dollars: Record<string, number>];

type RecurringDeposit = Pick<RecurringTransfer, 'accountId' | 'schedule'> & {
  /** So late that none was due yet, or `deposits` has the past ones. */
  since: string;
  /** An amount for a strategy, or what the bank holds above a level. */
  moves: { strategy: string; amount: number } | { above: number };
};

/** All about one investor of the demonstration: a file of its own in `investors/`, where it is found by itself. */
export type DemoInvestor = {
  /** What they are for: `npm start` prints it beside the log-in. */
  purpose: string;
  /** Links into the app that are worth following as them, by their places in the app: `npm start` prints those, too. */
  link?: string | string[];
  person: Pick<Investor, 'userId' | 'email' | 'firstName' | 'lastName'> & Partial<Investor>;
  accounts?: (Pick<Account, 'accountId' | 'type' | 'label' | 'maximumBanks' | 'isCryptoLocked' | 'paysFees'> & {
    opened: string;
    closed?: string;
  })[];
  banks?: (Pick<Bank, 'id' | 'accountId' | 'label' | 'lastDigits'> & Partial<Bank>)[];
  /** What was paid in, by strategy: all balances are computed from it. */
  deposits?: Deposit[];
  /** What was taken out again to the account's bank; "all" sells the whole strategy. */
  withdrawals?: [accountId: string, date: string, strategy: string, dollars: number | 'all'][];
  /** Accounts whose first deposit came from another provider. */
  rolledOver?: string[];
  recurring?: RecurringDeposit[];
  /** What they answered when they opened an account, where it is not what is known of them anyway. */
  application?: Partial<Application>;
  /** What else there is at the start, once the deposits have settled. */
  begin?: (world: World, at: (date: string) => Moment) => void;
};

export const makeAccount = (
  userId: string,
  { accountId, opened, closed, ...account }: NonNullable<DemoInvestor['accounts']>[number],
  dayOf: DayOf,
): Account => {
  const made = newAccount({
    ...account,
    accountId,
    userId,
    number: `8VL${accountId.padStart(5, '0')}`,
    opened: closeTime(dayOf(opened)),
  });
  if (closed) closeAccount(made, closeTime(dayOf(closed)));
  return made;
};

export const makeBank = (bank: NonNullable<DemoInvestor['banks']>[number]): Bank => ({
  kind: 'checking',
  balance: 14_250,
  income: 2400,
  linkStatus: 'linked',
  verification: 'verified',
  ...bank,
});

const financialProfile = (accountId: string, now: Moment): Investor['profiles'][number] => ({
  id: `profile-${accountId}`,
  type: 'financial',
  accountId,
  updatedAt: new Date(now - 63 * DAY).toISOString(),
  answers: {
    income: 'lt250K',
    preTaxIncome: 148_000,
    netWorth: 'lt500k',
    investingStyle: 'moderate',
    investingTimeHorizon: 'long',
    investingExperience: 'lt5',
    taxFilingStatus: 'single',
    existingAssets: { stocks: 'lt25K', cash: 'lt10K' },
  },
});

export const makeInvestor = ({ person, accounts = [], application }: DemoInvestor, now: Moment) => {
  const investor = newInvestor({
    password: demo.password,
    preferredName: person.firstName,
    ...(accounts[0] && {
      state: 'client',
      isVerified: true,
      address: { line1: '208 Prairie Road', line2: '', city: 'Omaha', state: 'NE', zipCode: '68102' },
      defaultAccount: { accountId: accounts[0].accountId, strategy: 'last' },
    }),
    profiles: accounts.map(({ accountId }) => financialProfile(accountId, now)),
    // Each world changes its own.
    ...structuredClone(person),
  });
  if (application) {
    const { address, phone, ssnLast4 } = investor;
    const known = { address, phone, birthday: isoBirthdayOf(investor), ssn: `987-65-${ssnLast4}` };
    investor.application = { ...known, ...structuredClone(application) };
  }
  return investor;
};

/**
 * Somebody who differs from another in a few things, and logs in as "ben+pin@example.com". Their accounts and banks
 * have names of their own: "B1" becomes "B1-pin".
 */
export const likeness = (
  { person, accounts = [], banks = [], deposits = [], withdrawals = [], recurring = [], ...other }: DemoInvestor,
  tag: string,
  { person: changes, ...more }: Omit<Partial<DemoInvestor>, 'person'> & { person?: Partial<Investor> },
): DemoInvestor => ({
  ...other,
  accounts: accounts.map((account) => ({ ...account, accountId: `${account.accountId}-${tag}` })),
  banks: banks.map((bank) => ({ ...bank, id: `${bank.id}-${tag}`, accountId: `${bank.accountId}-${tag}` })),
  deposits: deposits.map(([accountId, date, dollars]) => [`${accountId}-${tag}`, date, dollars]),
  withdrawals: withdrawals.map(([accountId, ...order]) => [`${accountId}-${tag}`, ...order]),
  recurring: recurring.map((deposit) => ({ ...deposit, accountId: `${deposit.accountId}-${tag}` })),
  ...more,
  person: {
    ...person,
    userId: `${person.userId}-${tag}`,
    email: person.email.replace('@', `+${tag}@`),
    ...changes,
  },
});
