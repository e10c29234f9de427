import { useSyncExternalStore } from 'react';

import { createMark } from '../../../core/mark';

/** While the invitation to notifications lies over the home, no announcement comes above it. */
export const isInviting = createMark();

export const useIsInviting = () => useSyncExternalStore(isInviting.follow, isInviting.get);
