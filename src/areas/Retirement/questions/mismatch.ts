import type { AccountType } from '../../../core/accounts/records';
import type { FundingIraState } from '../../Funding/shared/fundingState';

type IraType = 'ira_traditional' | 'ira_roth';

type Mismatch = {
  rolloverType: NonNullable<FundingIraState['rolloverType']>;
  /** That of the account that was to receive it. */
  accountType: AccountType;
  /** The types of the accounts that are open. */
  openTypes: readonly string[];
};

/** The type of account that the money needs: its own, or for money of both kinds the one that is missing. */
export const getNeededType = ({ rolloverType, accountType, openTypes }: Mismatch): IraType => {
  if (rolloverType !== 'mixed') return rolloverType;
  const missing = (['ira_traditional', 'ira_roth'] as const).filter((type) => !openTypes.includes(type));
  if (missing.length === 1) return missing[0]!;
  return accountType === 'ira_roth' ? 'ira_traditional' : 'ira_roth';
};
