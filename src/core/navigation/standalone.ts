import type { NavAction, NavState } from './types';

/** Navigator that keeps its state outside the store. */
export type StandaloneNavigator = { dispatch: (action: NavAction) => void; getState: () => NavState };

let navigator: StandaloneNavigator | undefined;

/** Pass undefined to return to the store's navigator. */
export const registerNavigator = (next: StandaloneNavigator | undefined) => {
  navigator = next;
};

export const getNavigator = () => navigator;

export const getNavState = () => navigator?.getState();
