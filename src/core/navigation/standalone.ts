import { featureFlagsCache } from '../flags/cache';
import { ENABLE_STANDALONE_NAV } from '../flags/keys';
import type { NavAction, NavState } from './types';

/** The navigator that keeps its own state outside the store. */
export type StandaloneNavigator = { dispatch: (action: NavAction) => void; getState: () => NavState };

let navigator: StandaloneNavigator | undefined;

export const registerNavigator = (next: StandaloneNavigator | undefined) => {
  navigator = next;
};

export const getNavigator = () => navigator;

export const getNavState = () => navigator?.getState();

/** Read before the flags are loaded too, when the navigator in the store is the one. */
export const isNewNavEnabled = () =>
  featureFlagsCache.getFlagResult(ENABLE_STANDALONE_NAV, false, { allowUninitialized: true }).value;
