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

/** Dollars, but for the two that count banks and recurring deposits. */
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

/** A brokerage account in the list of all the investor's accounts. The service may send more than is named here. */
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
  /** Under which the service knows it as a source of money. */
  sourceId?: string;
  accountId: string;
  title?: string;
  subtitle?: string;
  label?: string;
  /** It waits for the amounts of small deposits, to be typed in the app. */
  needsVerification: boolean;
  /** "authInvalid": the link must be renewed. */
  linkStatus?: string;
  /** "pending_manual_verification": it waits for the amounts in the bank-linking window. */
  plaidVerificationStatus?: string;
  [field: string]: unknown;
};

/** The answers of one of the investor's profiles; the type "financial" marks the financial one. */
export type ProfileRecord = {
  id: string;
  type: string;
  accountId: string;
  title?: string;
  subtitle?: string;
  accountLabel?: string;
  [field: string]: unknown;
};

/** An entry of the account selector: an account, all of them together, or one that could still be opened. */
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

/** The one account that is being used, in more detail than the list has. */
export type CurrentAccountRecord = {
  accountId: string;
  pendingTransfers: { summary: TransferSummary }[];
  deposits: unknown[];
  batchInfo: BatchInfo;
};
