import type { StoreState } from '../../../core/store/types';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';

/** Which rewards an invitation brings; undefined until that is loaded. */
export const getReferralStrategyKey = (_state: StoreState): string | undefined => undefined;

/** The step that is left before the reward of an invitation can be claimed. */
export const gotoClaimStep = () => openFundingFlow('default-funding-flow');
