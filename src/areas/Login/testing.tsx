import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { goto } from '../../core/navigation/commands';
import type { PlainRouteName } from '../../core/navigation/routes';
import { startCore } from '../../core/testing';
import { render } from '../../design/testing/render';
import { ScreenContext } from '../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../navigation/router/navigator';

/** Renders a page for a signed-out user, with the real store. */
export const openPage = async (Page: ComponentType, routeName: PlainRouteName, prepare?: (core: Core) => void) => {
  const core = startCore();
  core.dispatch(goto(routeName));
  prepare?.(core);
  const navigation: ScreenNavigation = {
    state: { key: routeName, routeName },
    getParam: () => undefined,
    setParams: () => {},
    goBack: () => {},
    allowSwipeBack: () => {},
    isFocused: () => core.route() === routeName,
    addListener: () => () => {},
  };
  await render(
    <Provider store={core}>
      <ScreenContext value={navigation}>
        <Page />
      </ScreenContext>
    </Provider>,
  );
  return core;
};

type Core = ReturnType<typeof startCore>;
