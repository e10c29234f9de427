import { RolloverIRAAccountTypes } from '../../../../core/accounts/constants';

/** The accounts whose pages show contributions and rollovers. */
export const RETIREMENT_ACCOUNT_TYPES: ReadonlySet<string> = new Set(RolloverIRAAccountTypes);

export const isRetirementAccount = (accountType?: string | null) => RETIREMENT_ACCOUNT_TYPES.has(accountType ?? '');
