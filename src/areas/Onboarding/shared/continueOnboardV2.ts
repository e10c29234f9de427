import { lazyActions } from '../../../core/store/lazyActions';
import type { Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';

const later = lazyFrom(() => import('../later'));

/** Newer onboarding flow, loaded on first use. */
export const withOnboardV2 = lazyActions(later('onboardV2'));

/** Opens the next onboarding step that the service returns. A failure is shown in an alert. */
export const continueOnboardV2 = (): Thunk<Promise<unknown>> => withOnboardV2(({ onboardV2 }) => onboardV2.continue());
