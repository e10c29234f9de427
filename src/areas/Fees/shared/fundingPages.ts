import type { Screen } from '../../../navigation/router/navigator';

/** Fee pages within a funding flow. */
export const feeExplainerConfig = {
  'FundingV3/FeeExplainer/VelorPlatformFees': async () => (await import('../explainer/VelorFees')).VelorFees,
  'FundingV3/FeeExplainer/FAQ': async () => (await import('../explainer/FeesFaq')).FeesFaq,
  'FundingV3/FeeExplainer/PlatformFeesSummary': async () =>
    (await import('../platform/PlatformFeesSummaryScreen')).PlatformFeesSummaryScreen as Screen,
  'FundingV3/FeeExplainer/FeesInInvestment': async () =>
    (await import('../schedule/FeesInInvestment')).FeesInInvestmentScreen as Screen,
} satisfies Record<string, () => Promise<Screen>>;
