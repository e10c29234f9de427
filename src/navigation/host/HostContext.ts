import { createContext, useContext } from 'react';

import type { NavAction, NavState } from '../../core/navigation/types';
import type { Navigator } from '../router/navigator';

/** Where the navigation state lives and how to change it. */
export type NavigationSource = {
  root: Navigator;
  getState: () => NavState;
  dispatch: (action: NavAction) => unknown;
  subscribe: (listener: () => void) => () => void;
};

/** `adopt` makes the library take over a new state immediately, so that a finished gesture doesn't flicker. */
export type Host = NavigationSource & { adopt: () => void };

export const HostContext = createContext<Host | null>(null);

export const useHost = () => {
  const host = useContext(HostContext);
  if (!host) throw new Error('This hook only works inside the navigation');
  return host;
};
