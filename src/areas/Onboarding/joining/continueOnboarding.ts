import { gotoHomeTab } from '../../../core/navigation/places';
import type { Thunk } from '../../../core/store/types';
import { openNewAccount } from '../shared/openNewAccount';

// Stand-ins until the service's own chapters are drawn.

/** The next step for somebody who has no account yet. */
export const continueWithChapters = (): Thunk<unknown> => openNewAccount(undefined, gotoHomeTab());

/** Whether the tailored onboarding for that strategy is behind the investor. */
export const wasFlowCompleted = async (_strategyKey: string) => false;
