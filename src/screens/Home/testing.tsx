import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { ada } from '../../core/analytics/testing';
import { createTestClient } from '../../core/graphql/testing';
import { createStore } from '../../core/store/createStore';
import type { StoreState } from '../../core/store/types';
import { userInitialState } from '../../core/user/userState';
import { render } from '../../design/testing/render';
import { ScreenContext } from '../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../navigation/router/navigator';
import { SduiSurroundings } from '../../sdui/testing/SduiSurroundings';
import {
  AskVelorPill,
  ContactUsPill,
  DailyBenchmarkComparison,
  DailyMarketCommentary,
  TopMoversFeature,
} from './ports';

for (const slot of [AskVelorPill, ContactUsPill, DailyBenchmarkComparison, DailyMarketCommentary, TopMoversFeature]) {
  slot.fill(() => null);
}

/** A page of the tab that other pages can cover. */
const createHomePage = () => {
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation: ScreenNavigation = {
    state: { key: 'home', routeName: 'Home' },
    getParam: () => undefined,
    goBack: () => {},
    isFocused: () => isFocused,
    addListener: (_, listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  const setFocused = (focused: boolean) =>
    act(async () => {
      isFocused = focused;
      for (const listener of listeners) listener();
    });
  return { navigation, setFocused };
};

const createHomeStore = () =>
  createStore({
    nav: () => ({ key: 'root', index: 0, routes: [{ key: 'home', routeName: 'Home' }] }),
    accounts: () => ({ generalAccountSwitcherId: '' }) as StoreState['accounts'],
    user: () => ({ ...userInitialState, user: ada }),
  });

/** Draws a part of the home for an investor of the local service. */
export const renderHome = async (element: ReactElement, client = createTestClient()) => {
  const { navigation, setFocused } = createHomePage();
  const drawn = await render(
    <Provider store={createHomeStore() as never}>
      <ScreenContext value={navigation}>
        <SduiSurroundings client={client}>{element}</SduiSurroundings>
      </ScreenContext>
    </Provider>,
  );
  return { ...drawn, client, setFocused };
};
