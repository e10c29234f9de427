import type { Params } from '../core/navigation/types';
import { port } from '../core/port';
import type { StoreAction } from '../core/store/types';

// What pages of the web client start in the app. The areas fill it.

export const startFundingFlow = port<(flowType: string, state?: Params) => StoreAction>('startFundingFlow');

/** Begins a withdrawal, from the only account where there is just one. */
export const goToWithdraw = port<() => StoreAction>('goToWithdraw');
