import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Route } from '../navigation/types';
import { createStore } from '../store/createStore';
import type { StoreState } from '../store/types';
import { makeUser } from '../testing';
import { userInitialState, type UserRecord } from '../user/userState';

export const ada = makeUser({ userId: 'u1', email: 'ada@example.com', firstName: 'Ada', lastName: 'Lind' });

/** A store with this user on this route. */
export const createStoreAt = (route: Partial<Route> = {}, user: UserRecord | null = ada) => {
  const nav = { key: 'root', index: 0, routes: [{ key: 'r', routeName: 'Home', ...route }] };
  const accounts = { generalAccountSwitcherId: 'general' } as StoreState['accounts'];
  const store = createStore({ nav: () => nav, user: () => ({ ...userInitialState, user }), accounts: () => accounts });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { ...store, wrapper };
};
