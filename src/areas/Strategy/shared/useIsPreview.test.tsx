import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { ScreenContext } from '../../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../../navigation/router/navigator';
import { useIsPreview } from './useIsPreview';

const deposit = { routeName: 'MoneyMovements/EnterAmount' };
const preview = { routeName: 'AssetClass', params: { previewOnly: true } };
const other = { routeName: 'HoldingsHub' };
const strategy = { routeName: 'Strategy' };

test.each([
  ['above a preview during a deposit', true, [deposit, preview, strategy]],
  ['above pages that were opened from such a preview', true, [deposit, preview, other, strategy]],
  ['that a link has opened during a deposit', false, [deposit, other, strategy]],
  ['above a preview without a deposit', false, [preview, strategy]],
  ['above such a preview, below a deposit', false, [preview, strategy, deposit]],
  ['above a deposit that began after a preview', false, [preview, deposit, strategy]],
])('whether a strategy %s counts as a preview: %s', async (_, isPreview, open) => {
  const routes = open.map((page) => ({ ...page, key: page.routeName }));
  const nav = { key: 'root', index: 0, routes: [{ key: 'main', routeName: '__SignedIn', index: 0, routes }] };
  const store = { getState: () => ({ nav }), subscribe: () => () => {}, dispatch: () => {} };
  const navigation = { state: { ...strategy, key: 'Strategy' } } as ScreenNavigation;
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store as never}>
      <ScreenContext value={navigation}>{children}</ScreenContext>
    </Provider>
  );
  expect((await renderHook(useIsPreview, { wrapper })).result.current).toBe(isPreview);
});
