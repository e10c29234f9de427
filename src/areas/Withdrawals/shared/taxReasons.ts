import { addMonths, differenceInYears } from 'date-fns';

import { readBirthday } from '../../../core/validation/birthday';

// Distribution codes: the reasons for an IRA withdrawal that are reported to the tax office.

const texts = {
  PREMATURE: {
    title: 'Premature Distribution',
    subtitle:
      "Select this option if you're withdrawing funds before the minimum distribution age specified by the IRS (59 1/2).",
  },
  NORMAL: {
    title: 'Normal Distribution',
    subtitle:
      "Select this option if you're withdrawing funds after the minimum distribution age specified by the IRS (59 1/2).",
  },
  EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE: {
    title: 'Removal of excess contribution',
    subtitle:
      "Select this option if you're removing an excess or unwanted contribution for the current or prior tax year.",
  },
  DEATH: {
    title: 'Death Distribution',
    subtitle: "Select this option if you're withdrawing funds after the death of the account owner.",
  },
  cash: {
    title: 'Other/Withdraw to Cash',
    subtitle: "Select this distribution if you're withdrawing funds from a Beneficiary (inherited) IRA.",
  },
};

export type DistributionCode = keyof typeof texts;

/** All codes, in the order in which they are offered. */
export const distributionCodes = Object.keys(texts) as DistributionCode[];

export const clientsUnder59AndAHalfDistributionCode: readonly DistributionCode[] = [
  'PREMATURE',
  'EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE',
  'cash',
];

export const clientsOver59AndAHalfDistributionCode: readonly DistributionCode[] = [
  'NORMAL',
  'EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE',
];

export const beneficiaryDistributionCode: readonly DistributionCode[] = [
  'DEATH',
  'EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE',
];

const isDistributionCode = (code: unknown): code is DistributionCode =>
  typeof code === 'string' && Object.hasOwn(texts, code);

export const getDistributionCodeProps = (code?: string | null) => (isDistributionCode(code) ? texts[code] : undefined);

const MONTHS_UNTIL_NORMAL = 59 * 12 + 6;

/** Codes that apply to the account. Without a valid birthday all are offered, and the owner decides. */
export const allowedDistributionCodes = (
  accountType?: string | null,
  birthday?: string | null,
  today = new Date(),
): readonly DistributionCode[] => {
  if (accountType === 'beneficiary_ira') return beneficiaryDistributionCode;
  const born = readBirthday(birthday);
  if (!born || differenceInYears(today, born) < 1) return distributionCodes;
  return today < addMonths(born, MONTHS_UNTIL_NORMAL)
    ? clientsUnder59AndAHalfDistributionCode
    : clientsOver59AndAHalfDistributionCode;
};
