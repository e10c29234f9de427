import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import type { NavAction } from '../../core/navigation/types';
import { setUnlockPending } from '../../core/session';
import { VelorText } from '../../design/foundations/text/Text';
import { AppCover } from '../../design/widgets/modals/ModalContent';
import { createObservable } from '../../utils/observable';
import { useNavigation } from '../hooks';
import { createNavReducer } from '../router/createNavReducer';
import type { Navigator, RouteMap, ScreenNavigation } from '../router/navigator';
import { useRefreshOnReturn } from '../useRefreshOnReturn';
import type { NavigationSource } from './HostContext';
import { NavigationHost } from './NavigationHost';

jest.mock('../../platform/errorReporter');
jest.useFakeTimers();

const Page = ({ navigation: { state, goBack, getParam } }: { navigation: ScreenNavigation<{ note?: string }> }) => (
  <View>
    <VelorText.BodyOne>{`${state.routeName} ${getParam('note') ?? ''}`.trim()}</VelorText.BodyOne>
    <VelorText.BodyOne onPress={goBack}>{`Leave ${state.routeName}`}</VelorText.BodyOne>
  </View>
);

const refresh = jest.fn();
const Money = () => {
  useRefreshOnReturn(refresh);
  return <VelorText.BodyOne>Money</VelorText.BodyOne>;
};

const pages = (...names: string[]): RouteMap => Object.fromEntries(names.map((name) => [name, Page]));

const FlowFrame = ({ children }: PropsWithChildren) => (
  <>
    <VelorText.BodyOne>{`For ${useNavigation().getParam('accountId') ? 'A1' : 'nobody'}`}</VelorText.BodyOne>
    {children}
  </>
);
const steps: Navigator = {
  kind: 'stack',
  initial: 'ChooseAccount',
  first: ({ accountId }) => (accountId ? 'ChooseReason' : 'ChooseAccount'),
  routes: pages('ChooseAccount', 'ChooseReason'),
};
const flow: Navigator = {
  kind: 'switch',
  initial: 'Steps',
  frame: FlowFrame,
  routes: { Steps: steps, ...pages('Summary') },
};
const inside: Navigator = {
  kind: 'stack',
  initial: 'Home',
  routes: { ...pages('Home', 'Strategy'), Money, Flow: flow },
};
const main: Navigator = {
  kind: 'switch',
  initial: 'Splash',
  routes: { ...pages('Splash', 'CheckPin'), Inside: inside },
};
const root: Navigator = { kind: 'stack', initial: 'Main', modal: true, routes: { Main: main, ...pages('Modal') } };

const open = async (cover?: ReactNode) => {
  const reduce = createNavReducer(root);
  const state = createObservable(reduce(undefined, { type: 'start' }));
  const source: NavigationSource = {
    root,
    getState: state.get,
    dispatch: (action) => state.set(reduce(state.get(), action)),
    subscribe: state.subscribe,
  };
  await render(
    <AppCover value={cover}>
      <NavigationHost {...source} />
    </AppCover>,
  );
  const go = (routeName: string, params = {}) =>
    act(async () => void source.dispatch({ type: 'Navigation/NAVIGATE', routeName, params } as NavAction));
  return go;
};

test('pages follow the state, keep the pages behind them and receive their parameters', async () => {
  const go = await open();
  expect(screen.getByText('Splash')).toBeOnTheScreen();
  await go('Home');
  await go('Strategy', { note: 'first' });
  expect(screen.getByText('Strategy first')).toBeOnTheScreen();
  expect(screen.queryByText('Splash')).toBeNull();
  await go('Strategy', { note: 'second' });
  expect(screen.getByText('Strategy second')).toBeOnTheScreen();
  await go('Modal');
  expect(screen.getByText('Strategy second', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('a cover above the app also covers modal pages', async () => {
  const go = await open(<VelorText.BodyOne>Offline</VelorText.BodyOne>);
  expect(screen.queryByText('Offline')).toBeNull();
  await go('Modal');
  expect(screen.getByText('Offline')).toBeOnTheScreen();
});

test('a flow starts at the page that its parameters select, and its frame receives them too', async () => {
  const go = await open();
  await go('Flow', { accountId: 'A1' });
  expect(screen.getByText('For A1')).toBeOnTheScreen();
  expect(screen.getByText('ChooseReason')).toBeOnTheScreen();
  await go('Summary');
  expect(screen.getByText('For A1')).toBeOnTheScreen();
  // The branch was reset when it was left, but keeps its parameters.
  await go('Steps');
  expect(screen.getByText('ChooseReason')).toBeOnTheScreen();
  await go('Home');
  await go('Flow');
  expect(screen.getByText('For nobody')).toBeOnTheScreen();
  expect(screen.getByText('ChooseAccount')).toBeOnTheScreen();
});

test('a new page ignores presses for a moment, because they may be meant for the previous one', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const go = await open();
  await go('Home');
  await go('Strategy');
  await user.press(screen.getByText('Leave Strategy'));
  expect(screen.getByText('Strategy')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(300));
  await user.press(screen.getByText('Leave Strategy'));
  expect(screen.queryByText('Strategy')).toBeNull();
});

test('a page ignores presses while another page slides over it', async () => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const go = await open();
  await go('Strategy');
  await act(async () => jest.advanceTimersByTime(300));
  await go('Money');
  await user.press(screen.getByText('Leave Strategy', { includeHiddenElements: true }));
  expect(screen.getByText('Money')).toBeOnTheScreen();
});

test('after an unlock the page in front refetches, but a page opened afterwards does not', async () => {
  const go = await open();
  await go('Money');
  setUnlockPending(true);
  await go('CheckPin');
  expect(screen.queryByText('Money')).toBeNull();
  expect(refresh).not.toHaveBeenCalled();
  setUnlockPending(false);
  await go('Inside');
  expect(screen.getByText('Money')).toBeOnTheScreen();
  expect(refresh).toHaveBeenCalledTimes(1);
  await go('Home');
  await go('Money');
  expect(refresh).toHaveBeenCalledTimes(1);
});
