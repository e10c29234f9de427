import type { AccountLimitsRecord, AccountPermissionsRecord, AccountType, AccountFlagsRecord } from './records';

/** Above this amount, deposits offer a wire transfer: a fixed threshold, not the account's limit. */
export const WIRE_OFFER_THRESHOLD = 100_000;

/** Largest bank transfer in a day that the rollover's questions mention. */
export const MAX_ROLLOVER_TRANSFER = 100_000;

/** Fallback when there is no account record; each account has its own limits. */
export const DEFAULT_LIMITS: AccountLimitsRecord = {
  ira: {
    lastYear: { maximumAnnually: 6000, remainingContribution: 6000 },
    thisYear: { maximumAnnually: 6000, remainingContribution: 6000 },
    maximumACH: MAX_ROLLOVER_TRANSFER,
  },
  maximumBanks: 1,
  maximumDeposit: WIRE_OFFER_THRESHOLD,
  minimumDeposit: 100,
  minimumInitialDeposit: 500,
  minimumPortfolioValue: 100,
  minimumRecurringDeposit: 100,
  maximumRecurringDeposits: 1,
  minimumWithdrawal: 100,
  depositPlaceholderAmount: 1000,
  cashMinimumWithdrawal: 100,
};

/** Actions that need permission. The account's permissions hold a flag for each, such as `canDeposit`. */
export const AccountPermissionType = {
  Deposit: 'Deposit',
  Withdraw: 'Withdraw',
  LinkBank: 'LinkBank',
  CloseAccount: 'CloseAccount',
  EditPersonalProfile: 'EditPersonalProfile',
} as const;

export type AccountPermissionType = keyof typeof AccountPermissionType;

/** For account options without a real account, such as "all accounts". */
export const PLACEHOLDER_ACCOUNT_PERMISSIONS: AccountPermissionsRecord = {
  canDeposit: true,
  canWithdraw: true,
  canLinkBank: true,
  canCloseAccount: true,
  canEditPersonalProfile: true,
};

export const RolloverIRAAccountTypes: AccountType[] = ['ira_traditional', 'ira_roth'];
export const IRAAccountTypes: AccountType[] = [...RolloverIRAAccountTypes, 'beneficiary_ira', 'sep_ira'];
export const IndividualAccountTypes: AccountType[] = ['individual'];

/** Assets held outside the app: keys of a financial profile's `existingAssets`. */
export const existingAssetType = {
  BONDS: 'bonds',
  CRYPTO: 'crypto',
  ETFS: 'etfs',
  REAL_ESTATE: 'real-estate',
  STOCKS: 'stocks',
  ALTERNATIVES: 'alternatives',
  CASH: 'cash',
} as const;

export const UNKNOWN_ACCOUNT_FLAGS: AccountFlagsRecord = {
  hasBankAccount: false,
  hasRiskProfile: false,
  hasTransferInitiated: false,
  hasPendingRollover: false,
  isActive: false,
  isInvested: false,
  isClosed: false,
  forceFirstCryptoOptInPrompt: true,
  isOptedInToCrypto: false,
  hasAcceptedCryptoLegalAgreements: false,
};
