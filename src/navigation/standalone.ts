import { featureFlagsCache } from '../core/flags/cache';
import { ENABLE_STANDALONE_NAV } from '../core/flags/keys';
import { registerNavigator, type StandaloneNavigator } from '../core/navigation/standalone';
import type { NavState } from '../core/navigation/types';
import type { Store } from '../core/store/createStore';
import { createObservable } from '../utils/observable';
import type { NavigationSource } from './host/HostContext';
import { createLockedReducer, replaceNavState } from './lockedReducer';
import type { Navigator } from './router/navigator';
import { hideSplashOverPage, trackScreen } from './screenTracking';

/** Navigator that keeps its state outside the store. */
const createStandaloneNavigator = (root: Navigator, store: Store, start: NavState, onChange: () => void) => {
  const reduce = createLockedReducer(root);
  let state = start;
  const navigator: StandaloneNavigator = {
    getState: () => state,
    dispatch: (action) =>
      trackScreen(action, store.dispatch, navigator.getState, () => {
        const before = state;
        state = reduce(state, action);
        if (state === before) return;
        onChange();
        hideSplashOverPage(store.dispatch, state);
      }),
  };
  return navigator;
};

/**
 * The navigator in use. If a newly loaded flag selects the other one, that one continues from the same state, so
 * nothing moves on the screen.
 */
export const createNavigation = (root: Navigator, store: Store): NavigationSource => {
  const inStore = { getState: () => store.getState().nav, dispatch: store.dispatch };
  let inUse: StandaloneNavigator = inStore;
  const shown = createObservable(inUse.getState());
  const notify = () => shown.set(inUse.getState());

  store.subscribe(notify);
  featureFlagsCache.flagsChanged.subscribe(() => {
    const isWanted = featureFlagsCache.getFlagResult(ENABLE_STANDALONE_NAV, false).value;
    const isStandalone = inUse !== inStore;
    if (isWanted === isStandalone) return;
    const state = inUse.getState();
    inUse = isWanted ? createStandaloneNavigator(root, store, state, notify) : inStore;
    registerNavigator(isWanted ? inUse : undefined);
    store.dispatch(replaceNavState(state));
  });

  return {
    root,
    getState: () => inUse.getState(),
    dispatch: (action) => inUse.dispatch(action),
    subscribe: shown.subscribe,
  };
};
