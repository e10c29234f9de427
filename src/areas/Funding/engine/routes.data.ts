const under = <Prefix extends string, Name extends string>(prefix: Prefix, names: readonly Name[]) =>
  names.map((name) => `${prefix}/${name}` as const);

/** The questions of an IRA, and those of bringing a retirement account over from elsewhere. */
export const fundingV3IRAScreens = [
  ...under('FundingV3/IRA', [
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
  ...under('FundingV3/IRA', [
    'RolloverExternalAccountSelector',
    'RolloverExpressAccountSelector',
    'Rollover401kExternalFundsType',
  ]),
] as const;

/** The investment of money that a finished rollover brought. */
export const fundingV3RIScreens = under('FundingV3/RolloverInvesting', [
  'InvestmentAllocation',
  'RiskProfile/Intro',
  'RiskProfile/RiskLevel',
  'RiskProfile/TimeHorizon',
]);

/** Every page that a funding flow can visit. */
export const fundingV3Screens = [
  ...under('FundingV3', [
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
  ...under('MoneyMovements', ['ALaCarte', 'WireTransfer', 'RecommendedForMe', 'EnterAmount', 'LinkBank']),
  ...fundingV3IRAScreens,
  ...fundingV3RIScreens,
] as const;

export type FundingRoute = (typeof fundingV3Screens)[number];

const names = new Set<string>(fundingV3Screens);

export const isFundingRoute = (routeName: string | null) => routeName !== null && names.has(routeName);
