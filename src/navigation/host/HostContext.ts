import { createContext, useContext } from 'react';

import type { NavAction, NavState } from '../../core/navigation/types';
import type { Navigator } from '../router/navigator';

/** Where the state that is drawn lives, and how it is changed. */
export type NavigationSource = {
  root: Navigator;
  getState: () => NavState;
  dispatch: (action: NavAction) => unknown;
  subscribe: (listener: () => void) => () => void;
};

/** A host also takes over a new state at once, so that a finished gesture doesn't flicker. */
export type Host = NavigationSource & { adopt: () => void };

export const HostContext = createContext<Host | null>(null);

export const useHost = () => {
  const host = useContext(HostContext);
  if (!host) throw new Error('This stands outside the navigation');
  return host;
};
