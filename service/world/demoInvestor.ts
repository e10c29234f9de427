import { closeAccount, newAccount } from './accounts.ts';
import { closeTime, DAY } from './calendar.ts';
import { demo, isoBirthdayOf, newInvestor } from './investors.ts';
import type { Account, Application, Bank, Investor, Moment, RecurringTransfer, World } from './types.ts';

/** Converts a date to a trading day. Dates are written as if today were 13 March 2026, and move with the real date. */
export type DayOf = (date: string) => number;

type Deposit = [accountId: string, date: string, dollars: Record<string, number>];

/** Money taken out to the account's bank. "all" sells the whole strategy. */
export type Withdrawal = [accountId: string, date: string, strategy: string, dollars: number | 'all'];

type RecurringDeposit = Pick<RecurringTransfer, 'accountId' | 'schedule'> & {
  /** Start date. Pick one late enough that no run was due yet, or list past runs in `deposits`. */
  since: string;
  /** A fixed amount for a strategy, or whatever the bank holds above a level. */
  moves: { strategy: string; amount: number } | { above: number };
};

/** Everything about one demo investor. Each has a file in `investors/`, which is loaded automatically. */
export type DemoInvestor = {
  /** Reason to log in as them. `npm start` prints it beside the log-in. */
  purpose: string;
  /** Paths of links into the app worth trying as them. `npm start` prints these, too. */
  link?: string | string[];
  person: Pick<Investor, 'userId' | 'email' | 'firstName' | 'lastName'> & Partial<Investor>;
  accounts?: (Pick<Account, 'accountId' | 'type' | 'label' | 'maximumBanks' | 'isCryptoLocked' | 'paysFees'> & {
    opened: string;
    /** Closing date, on which everything left in the account is sold. */
    closed?: string;
  })[];
  banks?: (Pick<Bank, 'id' | 'accountId' | 'label' | 'lastDigits'> & Partial<Bank>)[];
  /** Money paid in, by strategy. All balances are computed from it. */
  deposits?: Deposit[];
  withdrawals?: Withdrawal[];
  /** Accounts whose first deposit came from another provider. */
  rolledOver?: string[];
  recurring?: RecurringDeposit[];
  /** Application answers that differ from their profile. */
  application?: Partial<Application>;
  /** Sets up further state, once the deposits have settled. */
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

/** Answer that agrees with what they have invested. */
const netWorthOf = (deposits: Deposit[]) => {
  const paidIn = deposits.flatMap(([, , dollars]) => Object.values(dollars)).reduce((sum, amount) => sum + amount, 0);
  if (paidIn < 500_000) return 'lt500k';
  return paidIn < 1_000_000 ? 'lt1M' : 'gt1M';
};

const financialProfile = (accountId: string, netWorth: string, now: Moment): Investor['profiles'][number] => ({
  id: `profile-${accountId}`,
  type: 'financial',
  accountId,
  updatedAt: new Date(now - 63 * DAY).toISOString(),
  answers: {
    income: 'lt250K',
    preTaxIncome: 148_000,
    netWorth,
    investingStyle: 'moderate',
    investingTimeHorizon: 'long',
    investingExperience: 'lt5',
    taxFilingStatus: 'single',
    existingAssets: { stocks: 'lt25K', cash: 'lt10K' },
  },
});

export const makeInvestor = ({ person, accounts = [], deposits = [], application }: DemoInvestor, now: Moment) => {
  const netWorth = netWorthOf(deposits);
  const investor = newInvestor({
    password: demo.password,
    preferredName: person.firstName,
    ...(accounts[0] && {
      state: 'client',
      isVerified: true,
      address: { line1: '208 Prairie Road', line2: '', city: 'Omaha', state: 'NE', zipCode: '68102' },
      defaultAccount: { accountId: accounts[0].accountId, strategy: 'last' },
    }),
    profiles: accounts.map(({ accountId }) => financialProfile(accountId, netWorth, now)),
    // Each world mutates its own copy.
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
 * Variant of another demo investor, who logs in as "ben+pin@example.com". Ids of accounts and banks get the tag, too:
 * "B1" becomes "B1-pin".
 */
export const variantOf = (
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
