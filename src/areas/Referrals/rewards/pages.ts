/*
 * Maps page names to their components. The keys must match the names given to goto:
 * "ReferralSummary", for example, opens the history.
 */
import { CantClaim } from './CantClaim';
import { Claim } from './Claim';
import { Claimed } from './Claimed';
import { Earnings } from './Earnings';
import { History } from './history/History';
import { MissingReferee } from './MissingReferee';

export const pages = {
  ReferralCantClaim: CantClaim,
  ReferralClaim: Claim,
  ReferralClaimed: Claimed,
  ReferralEarnings: Earnings,
  ReferralSummary: History,
  ReferralMissingReferee: MissingReferee,
};
