import type { AccountOption, AccountRecord, AccountType } from './records';

type LabelledType = AccountType | 'total';

const labels: Record<LabelledType, { long: string; short: string }> = {
  total: { long: 'All Accounts', short: 'All Accounts' },
  individual: { long: 'Individual', short: 'Individual' },
  ira_roth: { long: 'Roth IRA', short: 'Roth IRA' },
  ira_traditional: { long: 'Traditional IRA', short: 'Trad. IRA' },
  beneficiary_ira: { long: 'Beneficiary IRA', short: 'Benef. IRA' },
  sep_ira: { long: 'SEP IRA', short: 'SEP IRA' },
};

// The service may send types that this version doesn't know: they have no label.
const labelsOf = (type: string) => (Object.hasOwn(labels, type) ? labels[type as LabelledType] : undefined);

export const getAccountLabel = (type: string) => labelsOf(type)?.long;

export const getShortAccountLabel = (type: string) => labelsOf(type)?.short;

/** Account name on pages that open an account or describe it to its owner. */
export const getPrettyAccountType = (type: string) =>
  ['ira_roth', 'ira_traditional', 'beneficiary_ira'].includes(type) ? getAccountLabel(type)! : 'Individual Investing';

type Labelled = Pick<AccountRecord, 'accountId' | 'permissions'> &
  Partial<Pick<AccountRecord, 'accountLabel'>> & { accountType: LabelledType };

/** Adds the investor's own account name to titles that would be identical, and marks closed accounts. */
export const toValueOptions = (accounts: AccountRecord[]) => {
  const options = accounts.map(toValueOption);
  return options.map((option, place) => {
    const isAlone = options.filter(({ title }) => title === option.title).length === 1;
    const { accountLabel, flags } = accounts[place]!;
    const title = isAlone ? option.title : accountLabel;
    return flags.isClosed ? { ...option, title: `${title} (closed)`, isClosed: true } : { ...option, title };
  });
};

export const toValueOption = ({ accountId, accountType, accountLabel, permissions }: Labelled): AccountOption => ({
  accountId,
  accountType,
  permissions,
  title: getShortAccountLabel(accountType) ?? accountLabel,
  accountNotOpened: false,
});
