import { port } from '../../core/port';
import type { StoreAction, StoreState } from '../../core/store/types';
import type { JsonObject } from '../../utils/json';
import type { CustomActions } from './kinds';

// Functions that actions need from the areas. `app/` fills them, because the areas' own screens run actions, too.

export const getCustomActions = port<() => CustomActions>('getCustomActions');

/** Starts a funding flow by the service's name for it. */
export const startSduiFundingFlow =
  port<(fundingFlow: string, params?: JsonObject) => StoreAction>('startSduiFundingFlow');

/** Whether the next onboarding step is being loaded. */
export const isFetchingOnboardingState = port<(state: StoreState) => boolean>('isFetchingOnboardingState');
