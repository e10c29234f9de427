import type {
  AccountType,
  AssetType,
  IdvRequirement,
  IdvRequirementStatus,
  MfaFormat,
  RolloverRecommendationFormStatus,
  UserState,
  WithdrawalFrequency,
} from '../../src/graphql/generated/schema.ts';

/** Milliseconds since 1970. */
export type Moment = number;

export interface Address {
  line1: string;
  line2: string;
  city: string;
  state: string;
  zipCode: string;
}

export interface Profile {
  id: string;
  type: 'financial' | 'personal';
  accountId: string;
  updatedAt: string;
  answers: Record<string, unknown>;
}

/** All that somebody has answered when they opened an account, in the form in which the app sends it. */
export interface Application {
  address: Address;
  /** YYYY-MM-DD */
  birthday: string;
  ssn: string;
  phone: string;
  goalRetirementAge?: string | null;
  [answer: string]: unknown;
}

/** Something in an application that the investor must put right. */
interface ApplicationIssue {
  code: string;
  label: string;
  message: string;
  editFields: string[];
}

/** Something that the investor must send to prove who they are. */
export interface RequiredDocument {
  type: IdvRequirement;
  status: IdvRequirementStatus;
  name?: string;
  subtitle?: string;
  /** What a document says that is signed in the app. */
  signable?: { description: string; agreeStatements: string[] };
  /** What was sent last. Of the files only this is kept. */
  files?: { name: string; type: string; size: number; hash: string }[];
}

/** What an invitation has earned. Once claimed, a movement pays it. */
export interface Reward {
  id: string;
  amount: number;
  status: 'unclaimed' | 'awarded' | 'expired';
  movementId?: string;
}

/** Somebody who followed an investor's link. */
export interface Invitation {
  id: string;
  name: string;
  date: Moment;
  /** Whether they have invested. */
  funded: boolean;
  reward?: Reward;
}

/** A prepaid gift card, to be passed on or received. */
export interface Gift {
  id: string;
  role: 'sender' | 'recipient';
  status: 'unsent' | 'sent' | 'claimed' | 'redeemed';
  amount: number;
  card: {
    fromName?: string;
    toName?: string;
    toEmail?: string;
    message?: string;
    customizations?: { backgroundColor?: string; emoji?: string };
  };
  expires: Moment;
  sent?: Moment;
  /** When a received one is paid out, and the movement that does it. */
  payout?: Moment;
  movementId?: string;
}

export interface Investor {
  userId: string;
  email: string;
  password: string;
  /** What a log-in asks for after the password. */
  secondFactor: MfaFormat;
  pin?: string;
  firstName: string;
  middleName: string;
  lastName: string;
  preferredName: string;
  phone: string;
  logIns: number;
  /** When the app invited them last to switch notifications on. */
  invitedToPush?: Moment;
  /** MM/DD/YYYY */
  birthday: string;
  ssnLast4: string;
  address: Address;
  state: UserState;
  isVerified: boolean;
  legalVersion: string;
  biometricsEnabled: boolean;
  yieldboxEnabled: boolean;
  /** Cash that moved before that moved without it, and what it has paid since came from the funds of Yieldbox. */
  yieldboxSince?: Moment;
  /** Whether they have told what Yieldbox must know of their taxes. */
  hasAnsweredForYieldbox?: boolean;
  /** Whether their cash earns interest. */
  earnsInterest: boolean;
  defaultAccount: { accountId: string; strategy: 'last' | 'choice' };
  /** The account that was asked for last. */
  lastViewed?: string;
  onboardingInfo: Record<string, unknown>;
  notifications: Record<string, boolean>;
  flags: Record<string, boolean | string>;
  profiles: Profile[];
  application?: Application;
  /** What was answered in each accepted chapter of the questions for new investors. */
  chapters: Record<string, Record<string, unknown>>;
  /** What is wrong with it. Corrections take a while to be looked at: until then the issues stay. */
  issues?: { open: ApplicationIssue[]; correctedAt?: Moment };
  /** Where the last code for an application went. */
  textedTo?: string;
  /** Ids of prompts, banners and contents that were seen or dismissed. */
  seen: string[];
  documents: RequiredDocument[];
  /** Strategies that don't suit their profile. */
  unsuitable: string[];
  restrictions: { accountId?: string; type: string; reason: string }[];
  /** The one that they linked. */
  promoCode?: string;
  /** Deposits since then earn its reward. */
  promoLinked?: Moment;
  invitations: Invitation[];
  gifts: Gift[];
  feeWaivedUntil?: Moment;
  /** Whether a rollover is good for them, by what they answered last. */
  rolloverAdvice?: { id: string; status: RolloverRecommendationFormStatus; answers: Record<string, unknown> };
  firstInvestedAt?: Moment;
  /** Fields of the REST user record that tests want different, such as `maintenanceMode`. */
  record: Record<string, unknown>;
}

export interface Account {
  accountId: string;
  userId: string;
  type: AccountType;
  label: string;
  number: string;
  opened: Moment;
  active: boolean;
  closed: boolean;
  closedAt?: Moment;
  /** One, unless told otherwise. */
  maximumBanks?: number;
  /** Fees are taken from it each quarter. */
  paysFees?: boolean;
  acceptedCryptoTerms?: boolean;
  /** Crypto that is there stays, and no more can be put into it. */
  isCryptoLocked?: boolean;
  permissions: Record<
    'canDeposit' | 'canWithdraw' | 'canLinkBank' | 'canCloseAccount' | 'canEditPersonalProfile',
    boolean
  >;
}

export interface Bank {
  id: string;
  accountId: string;
  label: string;
  lastDigits: string;
  kind: 'checking' | 'savings';
  balance: number;
  /** Arrives on the first trading day of each half of a month. */
  income: number;
  linkStatus: 'linked' | 'authInvalid';
  /** Small deposits verify it: their amounts are asked for in the window that linked it, or in the app. */
  verification: 'verified' | 'pendingInWindow' | 'pendingInApp';
  /** How often wrong amounts were given. */
  wrongAmounts?: number;
}

type MovementKind =
  | 'deposit'
  | 'withdrawal'
  | 'exchange'
  | 'rebalance'
  | 'rollover'
  | 'dividend'
  | 'interest'
  | 'fee'
  /** Money that is given: it is nobody's deposit. */
  | 'reward';

export interface Part {
  /** A strategy key, or "cash". */
  strategy: string;
  amount: number;
  /** A fraction of the whole. */
  percent: number;
}

export interface Movement {
  id: string;
  systemIntentId: string;
  accountId: string;
  kind: MovementKind;
  /** "cash", a strategy key, or the id of a bank. */
  from: string;
  to: string;
  /** What a reward is for. */
  source?: string;
  amount: number;
  parts: Part[];
  /** Sells every unit, whatever it is worth then. */
  liquidation?: boolean;
  /** How long the ledger was when everything was asked for: what is bought later stays. */
  entriesThen?: number;
  contributionYear?: number;
  contributionType?: string;
  recurringId?: string;
  /** Whose money it invests. */
  rolloverId?: string;
  /** Waits until the investor's documents are approved. */
  needsDocuments?: boolean;
  /** The link to its bank was broken: the money never left. */
  isKeptBack?: boolean;
  /** Its orders have left for the market. */
  isExecuting?: boolean;
  /** Its account is closed: it can't be canceled any more. */
  isFinal?: boolean;
  status: 'Pending' | 'Completed' | 'Canceled' | 'Issue';
  created: Moment;
  due: Moment;
  done?: Moment;
  reason?: string;
}

/** The only source of balances. */
export interface Entry {
  accountId: string;
  strategy: string;
  /** The place of the trading day among all trading days. */
  day: number;
  units: number;
  /** What was paid in (or, below 0, taken out). A fee takes units for 0 dollars. */
  dollars: number;
  movementId: string;
}

export interface RecurringTransfer {
  id: string;
  accountId: string;
  bankId: string;
  amount: number;
  /** Moves what the bank holds above `max` in place of a fixed amount. */
  levelfill?: { min: number; max: number };
  parts: Part[];
  schedule: { style: 'interval'; intervalCount: number; dayOfWeek: string } | { style: 'days'; days: number[] };
  /** The day that its schedule names next, with or without trading. */
  planned: Moment;
  status: 'active' | 'paused' | 'canceled';
  created: Moment;
}

/** The money of a retirement account elsewhere, on its way into one here. */
export interface Rollover {
  id: string;
  accountId: string;
  provider: string;
  /** What the account elsewhere is, whose it is, and its number there. */
  outside: { type: 'ira_traditional' | 'ira_roth' | '401k'; owner: string; number: string };
  /** Indirect: the investor pays it in within 60 days. */
  way: 'direct' | 'indirect';
  /** Under which the transfer is called off. */
  controlNumber: string;
  /** That of the press that began it: who presses again gets the same transfer. */
  requestId?: string;
  amount: number;
  status: 'Pending' | 'Completed' | 'Canceled';
  created: Moment;
  /** When each step was done that is done. */
  steps: Moment[];
  /** When the money arrives, as cash. */
  due: Moment;
  canceledAt?: Moment;
}

/** What somebody has answered about a rollover, to get instructions for it. */
export interface RolloverIntent {
  accountId: string;
  created: Moment;
  /** By the real clock, as the world's can stand still. */
  sent: number;
  answers: Record<string, unknown>;
}

/** In what all money is invested that is on its way into an account from elsewhere. */
export interface InvestmentIntent {
  accountId: string;
  destinations: { strategy: string; percent: number }[];
}

/** A question to the investment team, which answers it after the next close. */
export interface Question {
  id: string;
  userId: string;
  text: string;
  asked: Moment;
  answered: Moment;
}

export interface Maintenance {
  enabled: boolean;
  since: Moment;
  title: string;
  message: string;
}

export interface Strategy {
  key: string;
  /** A name of the icon set. */
  icon: string;
  name: string;
  subtitle: string;
  summary: string;
  organisation: 'Velor' | 'ThirdParty';
  organisationName: string;
  assetType: AssetType;
  grouping: string;
  /** Shares by symbol. */
  basket: Record<string, number>;
  minimums: Record<'individual' | 'ira', { initial: number; incremental: number; balance: number }>;
  risk: 'Low' | 'Medium' | 'High';
  liquid: boolean;
  withdrawals: WithdrawalFrequency;
}

export interface Security {
  symbol: string;
  name: string;
  sector: string;
  kind: 'share' | 'fund' | 'bond' | 'coin' | 'private';
  /** The seed of its prices, the first price, and the yearly drift and volatility. */
  prices: [seed: number, first: number, drift: number, volatility: number];
}

/** What changes while the service runs. */
export interface World {
  now: Moment;
  /** When it began: what was written before is dated from there. */
  begun: Moment;
  investors: Investor[];
  accounts: Account[];
  banks: Bank[];
  /** Unlinked ones, which receipts still name. */
  formerBanks: Bank[];
  movements: Movement[];
  entries: Entry[];
  recurring: RecurringTransfer[];
  rollovers: Rollover[];
  rolloverIntents: RolloverIntent[];
  investmentIntents: InvestmentIntent[];
  questions: Question[];
  maintenance: Maintenance;
  /** A notice for everybody at the top of the home. */
  warning?: { title: string; link?: string };
}
