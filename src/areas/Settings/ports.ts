import { port } from '../../core/port';
import type { StoreAction, StoreState } from '../../core/store/types';

// What the referrals area knows. `app/` fills it.

/** Which rewards an invitation brings; undefined until that is loaded. */
export const getReferralStrategyKey = port<(state: StoreState) => string | undefined>('getReferralStrategyKey');

/** The step that is left before the reward of an invitation can be claimed. */
export const gotoClaimStep = port<() => StoreAction>('gotoClaimStep');
