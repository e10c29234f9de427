import { port } from '../../core/port';
import type { StoreAction, StoreState } from '../../core/store/types';
import type { JsonObject } from '../json';
import type { CustomActions } from './kinds';

// What actions start in the areas. Their screens run actions themselves, so `app/` brings both together.

export const getCustomActions = port<() => CustomActions>('getCustomActions');

/** Starts a funding flow by the name that the service has for it. */
export const startSduiFundingFlow =
  port<(fundingFlow: string, params?: JsonObject) => StoreAction>('startSduiFundingFlow');

/** Whether the app is finding out which step of onboarding is next. */
export const isFetchingOnboardingState = port<(state: StoreState) => boolean>('isFetchingOnboardingState');
