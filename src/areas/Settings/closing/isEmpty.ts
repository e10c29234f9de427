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
 * Whether there is surely nothing in an account. What is not known is not nothing, and a debt and a holding that add up
 * to 0 aren't either.
 */
export const isSurelyEmpty = ({ loading, error, value, assetTypes }: AssetTypes, account: Account | undefined) =>
  !loading &&
  !error &&
  value === 0 &&
  // In most strategies nobody has invested: those have no value at all.
  assetTypes.every(({ strategies }) => strategies.every((part) => !part?.value)) &&
  account?.cash === 0 &&
  account.accountCapital?.total === 0 &&
  (account.accountCapital.strategyCapital ?? []).every((part) => part?.value === 0);
