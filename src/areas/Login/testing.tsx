import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { goto } from '../../core/navigation/commands';
import type { PlainRouteName } from '../../core/navigation/routes';
import { createCoreStore } from '../../core/testing';
import { render } from '../../design/testing/render';
import { ScreenContext } from '../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../navigation/router/navigator';

/** Renders a page for a signed-out user, with the real store. */
export const openPage = async (Page: ComponentType, routeName: PlainRouteName, prepare?: (store: Core) => void) => {
  const store = createCoreStore();
  store.dispatch(goto(routeName));
  prepare?.(store);
  const navigation: ScreenNavigation = {
    state: { key: routeName, routeName },
    getParam: () => undefined,
    setParams: () => {},
    goBack: () => {},
    allowSwipeBack: () => {},
    isFocused: () => store.route() === routeName,
    addListener: () => () => {},
  };
  await render(
    <Provider store={store}>
      <ScreenContext value={navigation}>
        <Page />
      </ScreenContext>
    </Provider>,
  );
  return store;
};

type Core = ReturnType<typeof createCoreStore>;
