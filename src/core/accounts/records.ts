export type AccountType = 'individual' | 'ira_roth' | 'ira_traditional' | 'beneficiary_ira' | 'sep_ira';

export type AccountFlagsRecord = {
  hasBankAccount: boolean;
  hasRiskProfile: boolean;
  hasTransferInitiated: boolean;
  hasPendingRollover: boolean;
  isActive: boolean;
  isInvested: boolean;
  isClosed: boolean;
  forceFirstCryptoOptInPrompt: boolean;
  isOptedInToCrypto: boolean;
  hasAcceptedCryptoLegalAgreements: boolean;
};

export type AccountPermissionsRecord = {
  canDeposit: boolean;
  canWithdraw: boolean;
  canLinkBank: boolean;
  canCloseAccount: boolean;
  canEditPersonalProfile: boolean;
};

type IRAYearLimits = { maximumAnnually: number; remainingContribution: number };

/** Amounts are in dollars; `maximumBanks` and `maximumRecurringDeposits` are counts. */
export type AccountLimitsRecord = {
  ira: { lastYear: IRAYearLimits; thisYear: IRAYearLimits; maximumACH: number };
  maximumBanks: number;
  maximumDeposit: number;
  minimumDeposit: number;
  minimumInitialDeposit: number;
  minimumPortfolioValue: number;
  minimumRecurringDeposit: number;
  maximumRecurringDeposits: number;
  minimumWithdrawal: number;
  depositPlaceholderAmount: number;
  cashMinimumWithdrawal: number;
};

type AddressRecord = { line1: string; line2?: string; city: string; state: string; zipCode: string };

/** One brokerage account in the list of accounts. The service may send more fields. */
export type AccountRecord = {
  accountId: string;
  accountType: AccountType;
  accountLabel: string;
  accountNumber: string;
  active: boolean;
  isIra: boolean;
  cash: number;
  canContinueOnboarding: boolean;
  address?: AddressRecord | null;
  cryptoAccess: { canAccess: boolean };
  flags: AccountFlagsRecord;
  permissions: AccountPermissionsRecord;
  limits: AccountLimitsRecord;
};

export type BankRecord = {
  id: string;
  /** Id of this bank as a funding source. */
  sourceId?: string;
  accountId: string;
  title?: string;
  subtitle?: string;
  label?: string;
  /** Waiting for the investor to enter the micro-deposit amounts in the app. */
  needsVerification: boolean;
  /** "authInvalid": the link must be renewed. */
  linkStatus?: string;
  /** "pending_manual_verification": micro-deposit amounts are entered in the bank-linking window. */
  plaidVerificationStatus?: string;
  [field: string]: unknown;
};

/** Answers in one of the investor's profiles; type "financial" marks the financial profile. */
export type ProfileRecord = {
  id: string;
  type: string;
  accountId: string;
  title?: string;
  subtitle?: string;
  accountLabel?: string;
  [field: string]: unknown;
};

/** Option in the account selector: one account, all accounts, or an account that could be opened. */
export type AccountOption = {
  accountId: string;
  accountType?: AccountType | 'total';
  title?: string;
  accountNotOpened: boolean;
  accountNotOpenedSubtitle?: string;
  disabled?: boolean;
  isClosed?: boolean;
  permissions: AccountPermissionsRecord;
  onPress?: () => void;
};

export type TransferSummary = { id: string; [field: string]: unknown };

export type BatchInfo = {
  disclaimer: string;
  standardInvestmentDetail: string;
  instantInvestmentDetail: string;
  standardDepositTime: string;
  instantDepositTime: string;
};

/** The current account, with more detail than `AccountRecord`. */
export type CurrentAccountRecord = {
  accountId: string;
  pendingTransfers: { summary: TransferSummary }[];
  deposits: unknown[];
  batchInfo: BatchInfo;
};
