import type { Params } from '../core/navigation/types';
import { port } from '../core/port';
import type { StoreAction } from '../core/store/types';

// Actions that web pages can start in the app. Areas implement them.

export const startFundingFlow = port<(flowType: string, state?: Params) => StoreAction>('startFundingFlow');

/** Starts a withdrawal. With a single account, skips the choice. */
export const goToWithdraw = port<() => StoreAction>('goToWithdraw');
