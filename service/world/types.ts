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

/** Answers given when opening an account, in the shape the app sends. */
export interface Application {
  address: Address;
  /** YYYY-MM-DD */
  birthday: string;
  ssn: string;
  phone: string;
  goalRetirementAge?: string | null;
  [answer: string]: unknown;
}

/** Problem in an application that the investor must correct. */
interface ApplicationIssue {
  code: string;
  label: string;
  message: string;
  editFields: string[];
}

/** Document that the investor must send to verify their identity. */
export interface RequiredDocument {
  type: IdvRequirement;
  status: IdvRequirementStatus;
  name?: string;
  subtitle?: string;
  /** Text of a document that is signed in the app. */
  signable?: { description: string; agreeStatements: string[] };
  /** Latest upload: the files themselves aren't stored. */
  files?: { name: string; type: string; size: number; hash: string }[];
}

/** Reward for an invitation. Once claimed, a movement pays it. */
export interface Reward {
  id: string;
  amount: number;
  status: 'unclaimed' | 'awarded' | 'expired';
  movementId?: string;
}

/** Person who followed an investor's referral link. */
export interface Invitation {
  id: string;
  name: string;
  date: Moment;
  /** Whether they have invested. */
  funded: boolean;
  reward?: Reward;
}

/** Prepaid gift card, sent or received. */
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
  /** Payout date of a received card. `movementId` names the movement that pays it. */
  payout?: Moment;
  movementId?: string;
}

export interface Investor {
  userId: string;
  email: string;
  password: string;
  secondFactor: MfaFormat;
  pin?: string;
  firstName: string;
  middleName: string;
  lastName: string;
  preferredName: string;
  phone: string;
  logIns: number;
  /** Last time the app asked them to enable notifications. */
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
  /** Earlier cash movements don't belong to Yieldbox. Later earnings are dividends of its funds. */
  yieldboxSince?: Moment;
  /** Whether they answered the tax questions of Yieldbox. */
  hasAnsweredForYieldbox?: boolean;
  /** Whether their cash earns interest. */
  earnsInterest: boolean;
  defaultAccount: { accountId: string; strategy: 'last' | 'choice' };
  /** Account that was requested last. */
  lastViewed?: string;
  onboardingInfo: Record<string, unknown>;
  notifications: Record<string, boolean>;
  flags: Record<string, boolean | string>;
  profiles: Profile[];
  application?: Application;
  /** Answers by chapter, for accepted chapters of the onboarding questions. */
  chapters: Record<string, Record<string, unknown>>;
  /** Problems in the application. They stay listed until the corrections have been reviewed. */
  issues?: { open: ApplicationIssue[]; correctedAt?: Moment };
  /** Phone number that received the last verification code. */
  textedTo?: string;
  /** Ids of prompts, banners and contents that were seen or dismissed. */
  seen: string[];
  documents: RequiredDocument[];
  /** Keys of strategies that don't suit their profile. */
  unsuitable: string[];
  restrictions: { accountId?: string; type: string; reason: string }[];
  /** Code that they linked. */
  promoCode?: string;
  /** When they linked it: the first deposit made after that earns its reward. */
  promoLinked?: Moment;
  invitations: Invitation[];
  gifts: Gift[];
  feeWaivedUntil?: Moment;
  /** Whether a rollover suits them, based on their latest answers. */
  rolloverAdvice?: { id: string; status: RolloverRecommendationFormStatus; answers: Record<string, unknown> };
  firstInvestedAt?: Moment;
  /** Overrides for the REST user record, such as `maintenanceMode`. */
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
  /** Default: 1. */
  maximumBanks?: number;
  /** Whether a fee is charged each quarter. */
  paysFees?: boolean;
  acceptedCryptoTerms?: boolean;
  /** Existing crypto stays, but no more can be bought. */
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
  /** Paid in on the first trading day of each half of a month. */
  income: number;
  linkStatus: 'linked' | 'authInvalid';
  /** Micro-deposits verify a bank linked by its number. Their amounts are entered in the link window or in the app. */
  verification: 'verified' | 'pendingInWindow' | 'pendingInApp';
  /** Number of failed attempts to enter the micro-deposit amounts. */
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
  /** Money given to the investor. It doesn't count as a deposit. */
  | 'reward';

export interface Part {
  /** A strategy key, or "cash". */
  strategy: string;
  amount: number;
  /** Fraction of the whole amount. */
  percent: number;
}

export interface Movement {
  id: string;
  systemIntentId: string;
  accountId: string;
  kind: MovementKind;
  /** "cash", "outside", a strategy key, or the id of a bank. */
  from: string;
  to: string;
  /** Reason for a reward, such as a promo code. */
  source?: string;
  amount: number;
  parts: Part[];
  /** Sells every unit, whatever the price at that time. */
  liquidation?: boolean;
  /** Length of the ledger when the full sale was requested: units bought later stay. */
  ledgerLength?: number;
  contributionYear?: number;
  contributionType?: string;
  recurringId?: string;
  /** Rollover whose money is invested. */
  rolloverId?: string;
  /** Waits until the investor has sent the requested documents. */
  needsDocuments?: boolean;
  /** The bank link was broken, so the money never left the bank. */
  neverLeftBank?: boolean;
  /** Its orders have been sent to the market. */
  isExecuting?: boolean;
  /** Can't be canceled, because its account is closed. */
  isFinal?: boolean;
  status: 'Pending' | 'Completed' | 'Canceled' | 'Issue';
  created: Moment;
  due: Moment;
  done?: Moment;
  reason?: string;
}

/** Ledger entry. All balances are computed from these. */
export interface Entry {
  accountId: string;
  strategy: string;
  /** Index of the trading day. */
  day: number;
  units: number;
  /** Amount paid in, negative when taken out. A fee removes units for 0 dollars. */
  dollars: number;
  movementId: string;
}

export interface RecurringTransfer {
  id: string;
  accountId: string;
  bankId: string;
  amount: number;
  /** Transfers whatever the bank holds above `max`, instead of a fixed amount. */
  levelfill?: { min: number; max: number };
  parts: Part[];
  schedule: { style: 'interval'; intervalCount: number; dayOfWeek: string } | { style: 'days'; days: number[] };
  /** Next day of the schedule, whether or not it is a trading day. */
  planned: Moment;
  status: 'active' | 'paused' | 'canceled';
  created: Moment;
}

/** Transfer from a retirement account elsewhere into one here. */
export interface Rollover {
  id: string;
  accountId: string;
  provider: string;
  /** Type, owner and number of the account elsewhere. */
  outside: { type: 'ira_traditional' | 'ira_roth' | '401k'; owner: string; number: string };
  /** Direct: the provider sends the money. Indirect: the investor pays it in within 60 days. */
  way: 'direct' | 'indirect';
  /** Reference for canceling the transfer. */
  controlNumber: string;
  /** Sent by the client, so that a repeated request returns the same transfer. */
  requestId?: string;
  amount: number;
  status: 'Pending' | 'Completed' | 'Canceled';
  created: Moment;
  /** Completion times of the finished steps. */
  steps: Moment[];
  /** When the money arrives as cash. */
  due: Moment;
  canceledAt?: Moment;
}

/** Answers about a planned rollover, sent to get instructions for it. */
export interface RolloverIntent {
  accountId: string;
  created: Moment;
  /** Real time, because the world's clock can stand still. */
  sent: number;
  answers: Record<string, unknown>;
}

/** Chosen split for money still on its way into an account from elsewhere. */
export interface InvestmentIntent {
  accountId: string;
  destinations: { strategy: string; percent: number }[];
}

/** Question to the investment team, answered after the next close. */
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
  /** Name in the icon set. */
  icon: string;
  name: string;
  subtitle: string;
  summary: string;
  organisation: 'Velor' | 'ThirdParty';
  organisationName: string;
  assetType: AssetType;
  grouping: string;
  /** Number of shares by symbol. */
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
  /** Parameters for generating prices. Drift and volatility are yearly. */
  prices: [seed: number, first: number, drift: number, volatility: number];
}

/** All state that changes while the service runs. */
export interface World {
  now: Moment;
  /** Start of the service. Older content is dated relative to it. */
  begun: Moment;
  investors: Investor[];
  accounts: Account[];
  banks: Bank[];
  /** Unlinked banks, kept because receipts still name them. */
  formerBanks: Bank[];
  movements: Movement[];
  entries: Entry[];
  recurring: RecurringTransfer[];
  rollovers: Rollover[];
  rolloverIntents: RolloverIntent[];
  investmentIntents: InvestmentIntent[];
  questions: Question[];
  maintenance: Maintenance;
  /** Notice for everybody at the top of the home page. */
  warning?: { title: string; link?: string };
}
