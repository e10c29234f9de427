import { ownValue } from '../../../../utils/json';

/** Display text for a key of the financial profile. The service may send unknown keys. */
const labelsOf =
  (labels: Record<string, string>, unknown = 'UNKNOWN') =>
  (key: unknown) =>
    (typeof key === 'string' && ownValue(labels, key)) || unknown;

export const getTaxFilingStatusDisplay = labelsOf({
  single: 'Single',
  marriedJointly: 'Married filing jointly',
  marriedSeparately: 'Married filing separately',
  headOfHousehold: 'Head of household',
});

export const getNetWorthDisplay = labelsOf({
  lt50K: 'Under $50K',
  lt100K: '$51K - $100K',
  lt200K: '$101K - $200K',
  lt500k: '$201K - $500K',
  lt1M: '$501K - $1M',
  gt1M: '$1M+',
});

export const getInvestingHorizonDisplay = labelsOf({
  near: '1-5 years',
  medium: '5-10 years',
  long: '10-20 years',
  'extra-long': '20+ years',
  extraLong: '20+ years',
});

export const getInvestingStyleDisplay = labelsOf({
  conservative: 'Conservative',
  moderate: 'Moderate',
  aggressive: 'Aggressive',
});

export const getAmountInvestedStocksDisplay = labelsOf(
  {
    lt10K: 'Under $10K',
    lt25K: '$10K - $25K',
    lt50K: '$26K - $50K',
    lt100K: '$51K - $100K',
    lt500K: '$101K - $500K',
    gt500K: 'Over $500K',
    unknown: "I'm not sure",
  },
  'Not selected',
);
