export const contentViewScreens = ['Content/MivoQuestionViewer'] as const;

export const contentScreens = [
  ...contentViewScreens,
  'Content/MivoFeed',
  'Content/MivoQuestionViewer',
  'Content/UniversalContent',
  'Content/News',
  'Content/PortfolioUpdates',
] as const;

export const loginScreens = [
  'Welcome',
  'Login',
  'SignupEmail',
  'RegisterName',
  'ForgotPassword',
  'ResetPassword',
  'Login/IntroTour',
  'SignupEmailV2',
  'RegisterNameV2',
  'Login/VerifyMFA',
  'OurPromise',
] as const;

/** Routes on which the investor unlocks the app. */
export const lockScreens = ['CheckPin', 'BiometricsFailed'];

/** No modal opens above these routes: it opens above the home or welcome page instead. */
export const HIDE_MODAL_ROUTES = ['CheckPin', 'Splash'];

/**
 * Pages for looking something up, with the parameter that selects their content. Links lead there from anywhere, even
 * from the middle of a deposit.
 */
export const lookupScreens: Readonly<Record<string, string | undefined>> = {
  ...Object.fromEntries(contentScreens.map((name) => [name, undefined])),
  'Content/MivoQuestionViewer': 'questionId',
  'Content/UniversalContent': 'universalContentId',
  Strategy: 'strategyKey',
  'Strategy/Cash': undefined,
  'Strategy/CashV2': undefined,
  AssetClass: 'assetType',
  Holding: 'holdingInfoId',
  HoldingsHub: undefined,
  VelorOfferingScreen: 'velorOfferingKey',
  VelorFuture: undefined,
  YieldboxPromo: undefined,
  Fees: undefined,
  'FundingV3/FeeExplainer/FAQ': undefined,
  'FundingV3/FeeExplainer/PlatformFeesSummary': undefined,
  ActivityCenter: undefined,
  'ActivityCenter/AccountActionDetail': undefined,
  'ActivityCenter/DistributionPaymentDetail': 'dividendPaymentId',
  'ActivityCenter/InterestPaymentDetail': 'interestPaymentId',
  'ActivityCenter/ScheduledActivities': undefined,
  'Transaction/DetailV2': 'movementId',
  'Transaction/UpcomingTransfer': 'recurringTransferId',
  ReweightReceipt: 'systemIntentId',
  RetirementRolloverReceipt: 'userRolloverId',
  WithdrawalReceipt: 'movementId',
};
