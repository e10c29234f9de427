import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

/** The newer way through onboarding. Its code comes when it is first needed. */
export const withOnboardV2 = laterActions(later('onboardV2'));

/** Opens what comes next for a new investor, as the service decides it. A failure has been told when it ends. */
export const continueOnboardV2 = (): Thunk<Promise<unknown>> => withOnboardV2(({ onboardV2 }) => onboardV2.continue());
