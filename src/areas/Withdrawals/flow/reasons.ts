import type { AccountQuery } from '../../../graphql/generated/operations';
import { allowedDistributionCodes } from '../shared/taxReasons';
import type { WithdrawalReason } from './schemas';

type ReasonRecord = { title: string; subtitle: string; list: readonly WithdrawalReason[] };

const general: ReasonRecord = {
  title: 'Tell us the reason for your withdrawal',
  subtitle: 'This will help us support you.',
  list: [
    { id: 'expenses', title: 'I need the money' },
    { id: 'invest', title: 'I want to invest in something else' },
    { id: 'performance', title: "I'm unhappy with performance" },
    { id: 'consolidation', title: 'I want to consolidate my investments' },
    { id: 'other', title: 'Other' },
  ],
};

const ira: ReasonRecord = {
  title: 'Tell us the reason for your withdrawal from your IRA?',
  subtitle: 'Distributions from IRA accounts require a reporting reason for tax accounting purposes.',
  list: [
    { id: 'normal', code: 'NORMAL', title: 'Normal Distribution', subtitle: 'If withdrawing after age 59 1/2' },
    {
      id: 'premature',
      code: 'PREMATURE',
      title: 'Premature Distribution',
      subtitle: 'If withdrawing before age 59 1/2',
    },
    {
      id: 'excess',
      code: 'EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE',
      title: 'Removal of excess contribution',
      subtitle: 'If removing excess from the current or prior tax year',
    },
    {
      id: 'death',
      code: 'DEATH',
      title: 'Death Distribution',
      subtitle: "If you're withdrawing funds after the death of the account owner",
    },
    { id: 'cash', code: 'cash', title: 'Other', subtitle: 'If withdrawing funds from an inherited IRA' },
  ],
};

export const reasons: Record<string, ReasonRecord> = {
  individual: general,
  custodial: general,
  joint: general,
  beneficiary_ira: ira,
  ira_roth: ira,
  ira_traditional: ira,
  sep_ira: ira,
};

type ReasonAccount = Pick<NonNullable<AccountQuery['account']>, 'accountType' | 'limits'>;

/** An excess can only be removed if something was contributed. */
const hasContributed = ({ limits }: ReasonAccount) =>
  [limits?.ira?.thisYear, limits?.ira?.lastYear].some((year) => year?.remainingContribution !== year?.maximumAnnually);

/** Reasons that the owner of this account can choose from. */
export const getWithdrawalReasons = (
  account?: ReasonAccount | null,
  birthday?: string | null,
  today?: Date,
): ReasonRecord | undefined => {
  const record = account?.accountType ? reasons[account.accountType] : undefined;
  if (!account || record !== ira) return record;
  const codes = allowedDistributionCodes(account.accountType, birthday, today);
  const isOffered = ({ id, code }: WithdrawalReason) =>
    code !== undefined && codes.includes(code) && (id !== 'excess' || hasContributed(account));
  return { ...ira, list: ira.list.filter(isOffered) };
};
