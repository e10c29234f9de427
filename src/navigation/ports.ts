import type { RouteParams } from '../core/navigation/routes';
import type { Params } from '../core/navigation/types';
import { port } from '../core/port';
import type { StoreAction } from '../core/store/types';

// Where pages of several areas lead, and what more than a route is needed for. `app/` fills it.

export const gotoStrategy =
  port<(strategyKey: string, params?: RouteParams['Strategy/CashV2']) => StoreAction>('gotoStrategy');

export const startFundingFlow = port<(flowType: string, state?: Params) => StoreAction>('startFundingFlow');

/** Begins a withdrawal, from the only account where there is just one. */
export const goToWithdraw = port<() => StoreAction>('goToWithdraw');
