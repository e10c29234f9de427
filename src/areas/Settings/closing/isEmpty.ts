type Part = { value?: number | null } | null;

type AssetTypes = {
  loading: boolean;
  error?: string;
  value?: number;
  assetTypes: { strategies: Part[] }[];
};

type Account = {
  cash?: number | null;
  accountCapital?: { total?: number | null; strategyCapital?: Part[] | null } | null;
};

/**
 * Whether an account is certainly empty. Unknown values don't count as zero, and neither do debts that offset holdings.
 */
export const isSurelyEmpty = ({ loading, error, value, assetTypes }: AssetTypes, account: Account | undefined) =>
  !loading &&
  !error &&
  value === 0 &&
  // Strategies without an investment have no value.
  assetTypes.every(({ strategies }) => strategies.every((part) => !part?.value)) &&
  account?.cash === 0 &&
  account.accountCapital?.total === 0 &&
  (account.accountCapital.strategyCapital ?? []).every((part) => part?.value === 0);
