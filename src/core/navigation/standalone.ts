import type { NavAction, NavState } from './types';

/** The navigator that keeps its own state outside the store. */
export type StandaloneNavigator = { dispatch: (action: NavAction) => void; getState: () => NavState };

let navigator: StandaloneNavigator | undefined;

/** It is registered for as long as it is the one in use. */
export const registerNavigator = (next: StandaloneNavigator | undefined) => {
  navigator = next;
};

export const getNavigator = () => navigator;

export const getNavState = () => navigator?.getState();

export const isNewNavEnabled = () => navigator !== undefined;
