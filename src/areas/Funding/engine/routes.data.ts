const withPrefix = <Prefix extends string, Name extends string>(prefix: Prefix, names: readonly Name[]) =>
  names.map((name) => `${prefix}/${name}` as const);

/** First questions of a rollover. After them it takes over the state of the funding flow. */
export const rolloverAccountScreens = withPrefix('FundingV3/IRA', [
  'RolloverExternalAccountSelector',
  'RolloverExpressAccountSelector',
  'Rollover401kExternalFundsType',
]);

/** Questions about an IRA, and about a rollover into it. */
export const fundingV3IRAScreens = [
  ...withPrefix('FundingV3/IRA', [
    'ContributionYear',
    'FundingType',
    'SourcePicker',
    'RolloverDirectIRA',
    'RolloverDirect401k',
    'RolloverEmployment',
    'RolloverEmployed',
    'RolloverExecutionType',
    'RolloverRetirementType',
    'RolloverIndirect',
    'RolloverMismatch',
    'RolloverType',
    'RolloverWire',
    'RolloverSuccess',
    'RolloverIntro',
    'RolloverRecommendationSurvey',
    'RolloverRecommendationSurveyIntro',
    'RolloverRecommendationSurveyResult',
    'RolloverRecommendationWebRedirect',
  ]),
  'Rollover/Providers',
  ...rolloverAccountScreens,
] as const;

/** Pages for investing the money of a finished rollover. */
export const fundingV3RIScreens = withPrefix('FundingV3/RolloverInvesting', [
  'InvestmentAllocation',
  'RiskProfile/Intro',
  'RiskProfile/RiskLevel',
  'RiskProfile/TimeHorizon',
]);

/** All pages of the funding flows. */
export const fundingV3Screens = [
  ...withPrefix('FundingV3', [
    'AccountPicker',
    'AllocationReview',
    'PreferenceFork',
    'FrequencyPicker',
    'Confirm',
    'CryptoLegal',
    'CryptoRiskDisclosure',
    'FeeExplainer/VelorPlatformFees',
    'FeeExplainer/PlatformFeesSummary',
    'FeeExplainer/FAQ',
    'FeeExplainer/FeesInInvestment',
    'FundingAgreements',
    'IntervalFundRisk',
    'InvestmentQuestionnaire/Intro',
    'InvestmentQuestionnaire/Form',
    'InvestmentQuestionnaire/Profile',
    'QuickSourceSwitcher',
    'Receipt',
    'RecommendedDeposit',
    'SourcePicker',
  ]),
  ...withPrefix('MoneyMovements', ['ALaCarte', 'WireTransfer', 'RecommendedForMe', 'EnterAmount', 'LinkBank']),
  ...fundingV3IRAScreens,
  ...fundingV3RIScreens,
] as const;

export type FundingRoute = (typeof fundingV3Screens)[number];

const names = new Set<string>(fundingV3Screens);

export const isFundingRoute = (routeName: string | null) => routeName !== null && names.has(routeName);
