import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

/** Newer onboarding flow, loaded on first use. */
export const withOnboardV2 = laterActions(later('onboardV2'));

/** Opens the next onboarding step that the service returns. A failure is shown in an alert. */
export const continueOnboardV2 = (): Thunk<Promise<unknown>> => withOnboardV2(({ onboardV2 }) => onboardV2.continue());
