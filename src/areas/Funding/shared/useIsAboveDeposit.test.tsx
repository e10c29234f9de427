import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { NavigationContext } from '../../../navigation/hooks';
import { ScreenContext } from '../../../navigation/host/ScreenHost';
import type { ScreenNavigation } from '../../../navigation/router/navigator';
import { useIsAboveDeposit } from './useIsAboveDeposit';

const isAboveDeposit = async (...below: string[]) => {
  const pages = ['__Tabs', ...below, 'Strategy'].map((routeName) => ({ key: routeName, routeName }));
  const nav = { index: 0, routes: [{ key: 'main', routeName: '__SignedIn', index: pages.length - 1, routes: pages }] };
  const source = { getState: () => nav, subscribe: () => () => {} };
  const navigation = { state: { key: 'Strategy', routeName: 'Strategy' } } as ScreenNavigation;
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext value={source as never}>
      <ScreenContext value={navigation}>{children}</ScreenContext>
    </NavigationContext>
  );
  return (await renderHook(useIsAboveDeposit, { wrapper })).result.current;
};

test('a strategy counts as part of a deposit only above its unfinished pages', async () => {
  expect(await isAboveDeposit('MoneyMovements/EnterAmount', 'AssetClass')).toBe(true);
  expect(await isAboveDeposit('FundingV3/AccountPicker', 'OnboardingInitialCashFunding')).toBe(false);
  expect(await isAboveDeposit('FundingV3/Receipt')).toBe(false);
  expect(await isAboveDeposit('FundingV3/IRA/RolloverSuccess')).toBe(false);
  expect(await isAboveDeposit('FundingV3/FeeExplainer/FAQ')).toBe(false);
});
