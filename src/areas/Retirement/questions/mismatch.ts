import type { AccountType } from '../../../core/accounts/records';
import type { FundingIraState } from '../../Funding/shared/fundingState';

type IraType = 'ira_traditional' | 'ira_roth';

type Mismatch = {
  rolloverType: NonNullable<FundingIraState['rolloverType']>;
  /** Type of the account that was chosen to receive the money. */
  accountType: AccountType;
  /** Types of the investor's open accounts. */
  openTypes: readonly string[];
};

/** Account type that the money needs. Mixed money needs both types: returns the missing one. */
export const getNeededType = ({ rolloverType, accountType, openTypes }: Mismatch): IraType => {
  if (rolloverType !== 'mixed') return rolloverType;
  const missing = (['ira_traditional', 'ira_roth'] as const).filter((type) => !openTypes.includes(type));
  if (missing.length === 1) return missing[0]!;
  return accountType === 'ira_roth' ? 'ira_traditional' : 'ira_roth';
};
