import { act } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { admin } from '../../core/accounts/admin';
import * as accounts from '../../core/accounts/currentState';
import { ada } from '../../core/analytics/testing';
import { createTestClient } from '../../core/graphql/testing';
import type { NavAction, NavState } from '../../core/navigation/types';
import { createStore } from '../../core/store/createStore';
import { type UserRecord, userInitialState } from '../../core/user/userState';
import { render } from '../../design/testing/render';
import { ScreenContext } from '../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../navigation/router/navigator';
import { SduiSurroundings } from '../../sdui/testing/SduiSurroundings';
import { isFetchingOnboardingState } from '../../sdui/uiAction/ports';
import { accountBalance } from './older/accountBalance';
import { callToAction } from './older/callToAction';
import {
  AskVelorPill,
  ContactUsPill,
  DailyBenchmarkComparison,
  DailyMarketCommentary,
  TopMoversFeature,
  useGoToMagicMomentChapter,
  useMagicMomentChapter,
} from './ports';

for (const slot of [AskVelorPill, ContactUsPill, DailyBenchmarkComparison, DailyMarketCommentary, TopMoversFeature]) {
  slot.fill(() => null);
}

useMagicMomentChapter.fill((chapterId) => ({
  chapter: chapterId === 'welcome' ? { progress: { status: 'new' } } : null,
}));
useGoToMagicMomentChapter.fill(() => () => {});
isFetchingOnboardingState.fill(() => false);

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

const nav: NavState = { key: 'root', index: 0, routes: [{ key: 'home', routeName: 'Home' }] };

/** Notes the pages that are opened, and stays at home. */
const createHomeStore = (user: UserRecord) => {
  const opened: string[] = [];
  const store = createStore({
    nav: (state = nav, action) => {
      const known = action as NavAction;
      if (known.type === 'Navigation/NAVIGATE') opened.push(known.routeName);
      return state;
    },
    accounts: accounts.reducer,
    accountBalance: accountBalance.reducer,
    cta: callToAction.reducer,
    admin: admin.reducer,
    user: () => ({ ...userInitialState, user }),
  });
  return { store, opened };
};

/** Draws a part of the home for an investor of the local service. */
export const renderHome = async (element: ReactElement, client = createTestClient(), user = ada) => {
  const { navigation, setFocused } = createHomePage();
  const { store, opened } = createHomeStore(user);
  const drawn = await render(
    <Provider store={store}>
      <ScreenContext value={navigation}>
        <SduiSurroundings client={client}>{element}</SduiSurroundings>
      </ScreenContext>
    </Provider>,
  );
  return { ...drawn, client, setFocused, store, opened };
};
