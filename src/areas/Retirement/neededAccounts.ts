import type { AccountRecord } from '../../core/accounts/records';
import type { RetirementType } from '../../graphql/generated/schema';
import type { FundingIraState } from '../Funding/shared/fundingState';

// Accounts that may receive money from an external retirement account. A wrong one has tax consequences.

type IraType = 'ira_traditional' | 'ira_roth';

type ExternalAccount = {
  name: string;
  /** Accounts that must be open. The first one receives the money. */
  required: [IraType, ...IraType[]];
  rolloverType: NonNullable<FundingIraState['rolloverType']>;
};

const externalAccounts = {
  '401k_mixed': { name: 'Mixed 401(k)', required: ['ira_traditional', 'ira_roth'], rolloverType: 'mixed' },
  '401k_roth': { name: 'Roth 401(k)', required: ['ira_roth'], rolloverType: 'ira_roth' },
  '401k_traditional': { name: 'Traditional 401(k)', required: ['ira_traditional'], rolloverType: 'ira_traditional' },
  roth_ira: { name: 'Roth IRA', required: ['ira_roth'], rolloverType: 'ira_roth' },
  traditional_ira: { name: 'Traditional IRA', required: ['ira_traditional'], rolloverType: 'ira_traditional' },
} satisfies Record<string, ExternalAccount>;

export type ExternalRetirementAccountType = keyof typeof externalAccounts;

export const isExternalRetirementAccountType = (type?: string): type is ExternalRetirementAccountType =>
  type !== undefined && Object.hasOwn(externalAccounts, type);

const iraNames: Record<IraType, string> = { ira_roth: 'Roth IRA', ira_traditional: 'Traditional IRA' };

export const nameOfIra = (type: IraType) => iraNames[type];

/** Lists names as "Roth IRA" or "Traditional and Roth IRAs". */
const listIras = (types: readonly IraType[]) => {
  const names = types.map((type, index) =>
    index < types.length - 1 ? iraNames[type].replace(' IRA', '') : iraNames[type],
  );
  return names.length > 1 ? `${names.join(' and ')}s` : names.join('');
};

type Account = Pick<AccountRecord, 'accountId' | 'accountType' | 'active' | 'flags'>;

/** Accounts that can receive the money, and account types that must be opened first. */
export const getAccountOptions = <Known extends Account>(required: readonly IraType[], accounts: readonly Known[]) => {
  const findOpenAccount = (type: IraType) => {
    const own = accounts.filter(({ accountType, flags }) => accountType === type && !flags.isClosed);
    return own.find(({ active }) => active) ?? own[0];
  };
  return {
    accountsToOpen: required.filter((type) => !findOpenAccount(type)),
    accountsReadyForRollover: required.flatMap((type) => findOpenAccount(type) ?? []),
  };
};

/** Texts and stored answers for a rollover from this type of account. */
export const describeRollover = (type: ExternalRetirementAccountType) => {
  const { name, required, rolloverType }: ExternalAccount = externalAccounts[type];
  const is401k = type.startsWith('401k');
  return {
    required,
    rolloverType,
    retirementType: is401k ? ('401k' as const) : ('ira' as const),
    pageType: (is401k ? 'EMPLOYER_SPONSORED_401K' : 'IRA') as RetirementType,
    titleToOpen:
      required.length > 1
        ? `To roll over the funds from this ${name} you first need to open ${listIras(required)} on Velor`
        : `To roll over the funds from this ${name} you first need to open a Velor ${listIras(required)}`,
    titleOfDestination: `The funds from this ${name} will be rolled into your Velor ${listIras(required)}`,
  };
};

/** Notes about the money that an open account can receive. */
export const openAccountNotes: Partial<Record<string, string>> = {
  ira_roth: 'Only compatible with Roth IRAs and 401(k)s.',
  ira_traditional: 'Only compatible with Traditional IRAs and 401(k)s.',
};

/** Notes about the money that a new account can receive. */
export const newAccountNotes: Record<IraType, string> = {
  ira_roth: 'Compatible with your external Roth IRA.',
  ira_traditional: 'Compatible with your external Traditional IRA.',
};
