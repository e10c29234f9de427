import type { NavAction, NavState, Params, Route } from '../../core/navigation/types';
import { createNavReducer } from './createNavReducer';
import type { Navigator, RouteMap } from './navigator';

const Page = () => null;
const pages = (...names: string[]): RouteMap => Object.fromEntries(names.map((name) => [name, Page]));

const home: Navigator = { kind: 'stack', initial: 'Home', routes: pages('Home', 'AccountView') };
const account: Navigator = { kind: 'stack', initial: 'Landing', routes: pages('Landing', 'Banks') };
const tabs: Navigator = {
  kind: 'tab',
  initial: 'Home',
  order: ['Home', 'Inbox', 'Account'],
  routes: { Account: account, Inbox: Page, Home: home },
};
const onboarding: Navigator = { kind: 'switch', initial: 'Birthday', routes: pages('Birthday', 'VerifyEmail') };
const signedIn: Navigator = {
  kind: 'stack',
  initial: '__Tabs',
  home: '__Tabs',
  routes: {
    __Tabs: tabs,
    Home: home,
    Account: account,
    Onboarding: onboarding,
    ...pages('Inbox', 'Banks', 'Strategy'),
  },
};
const signedOut: Navigator = { kind: 'stack', initial: 'Welcome', routes: pages('Welcome', 'Login') };
const main: Navigator = {
  kind: 'switch',
  initial: 'Splash',
  routes: { ...pages('Splash', 'CheckPin'), __SignedIn: signedIn, __Login: signedOut },
};
const reduce = createNavReducer({
  kind: 'stack',
  initial: 'Main',
  modal: true,
  routes: { Main: main, GlobalModal: Page },
});

const go = (routeName: string, params?: Params, key?: string): NavAction => ({
  type: 'Navigation/NAVIGATE',
  routeName,
  params,
  key,
});
const back: NavAction = { type: 'Navigation/BACK', immediate: true };
const tab = (routeName: string): NavAction => ({ type: 'Navigation/JUMP_TO', routeName });
const push = (routeName: string): NavAction => ({ type: 'Navigation/PUSH', routeName });
const close = (...keys: string[]): NavAction => ({ type: 'Navigation/CLOSE', keys });
const resetTo = (...names: string[]): NavAction => ({
  type: 'Navigation/RESET',
  key: '__SignedIn',
  index: names.length - 1,
  actions: names.map((routeName) => ({ routeName })),
});

const run = (...actions: NavAction[]) => actions.reduce(reduce, reduce(undefined, { type: 'start' }));
type Level = { index?: number; routes?: Route[] };
const path = ({ index = 0, routes }: Level): string[] => {
  const route = routes?.[index];
  return route ? [route.routeName, ...path(route)] : [];
};
const signedInRoutes = (state: NavState) =>
  state.routes[0]?.routes?.find(({ routeName }) => routeName === '__SignedIn')?.routes ?? [];
const signedInNames = (state: NavState) => signedInRoutes(state).map(({ routeName }) => routeName);

test.each<[string, string, NavAction[]]>([
  ['the start', 'Main Splash', []],
  ['a branch by its name', 'Main __SignedIn __Tabs Home Home', [go('__SignedIn')]],
  ['a page inside a branch that is not open', 'Main __SignedIn Banks', [go('Banks')]],
  ['a page over the tabs', 'Main __SignedIn Strategy', [go('__SignedIn'), go('Strategy')]],
  ['the innermost stack opens a name', 'Main __SignedIn __Tabs Account Banks', [go('Account'), go('Banks')]],
  ['a tab from a page over the tabs', 'Main __SignedIn __Tabs Inbox', [go('Strategy'), go('Inbox')]],
  ['a tab after the tabs were removed', 'Main __SignedIn __Tabs Inbox', [resetTo('Strategy'), go('Inbox')]],
  ['a page in a nested switch', 'Main __SignedIn Onboarding VerifyEmail', [go('__SignedIn'), go('VerifyEmail')]],
  ['back from a nested switch', 'Main __SignedIn Strategy', [go('Strategy'), go('VerifyEmail'), back]],
  ['a modal over everything', 'GlobalModal', [go('Strategy'), go('GlobalModal')]],
  ['another page from a modal', 'Main __SignedIn Banks', [go('Strategy'), go('GlobalModal'), go('Banks')]],
  ['the other branch', 'Main __Login Login', [go('Strategy'), go('Login')]],
  ['back within a tab', 'Main __SignedIn __Tabs Account Landing', [go('Account'), go('Banks'), back]],
  ['back from another tab', 'Main __SignedIn __Tabs Home Home', [go('Account'), back]],
  ['back from a single page', 'Main __SignedIn __Tabs Home Home', [resetTo('Strategy'), go('Strategy'), back]],
  ['a pressed tab', 'Main __SignedIn __Tabs Inbox', [go('__SignedIn'), tab('Inbox')]],
  [
    'a press on the current tab',
    'Main __SignedIn __Tabs Account Landing',
    [go('Account'), go('Banks'), tab('Account')],
  ],
  ['a replaced page', 'Main __SignedIn Banks', [go('Strategy'), { type: 'Navigation/REPLACE', routeName: 'Banks' }]],
  [
    'the first page',
    'Main __SignedIn __Tabs Home Home',
    [go('Strategy'), push('Banks'), { type: 'Navigation/POP_TO_TOP' }],
  ],
  [
    'two pages back',
    'Main __SignedIn __Tabs Home Home',
    [go('Strategy'), push('Banks'), { type: 'Navigation/POP', n: 2 }],
  ],
])('navigation ends at the right route: %s', (_, expected, actions) => {
  expect(path(run(...actions)).join(' ')).toBe(expected);
});

test('an impossible action changes nothing', () => {
  const state = run(go('Strategy'));
  const impossible = [go('Nowhere'), go('constructor'), push('toString'), go('__SignedIn'), resetTo('Nowhere')];
  for (const action of impossible) expect(reduce(state, action)).toBe(state);
  const atHome = run(go('__SignedIn'));
  expect(reduce(atHome, back)).toBe(atHome);
});

test('navigating to an open page returns to it, closes the pages above and merges its parameters', () => {
  const state = run(go('Strategy', { strategyKey: 'uplands' }), go('Banks'), go('Strategy', { tab: 1 }));
  expect(signedInNames(state)).toEqual(['__Tabs', 'Strategy']);
  expect(signedInRoutes(state)[1]?.params).toEqual({ strategyKey: 'uplands', tab: 1 });
});

test('pages with the same name are distinguished by their keys', () => {
  const state = run(go('Strategy', {}, 'a'), go('Strategy', {}, 'b'));
  expect(signedInRoutes(state).map(({ key }) => key)).toEqual([expect.any(String), 'a', 'b']);
  expect(signedInNames(reduce(state, go('Strategy', {}, 'a')))).toEqual(['__Tabs', 'Strategy']);
  expect(signedInNames(reduce(state, { type: 'Navigation/BACK', key: 'a' }))).toEqual(['__Tabs']);
});

test('closing pages by key keeps the pages above them, and at least one page', () => {
  const state = run(go('Strategy', {}, 'a'), push('Banks'), go('Strategy', {}, 'b'));
  expect(signedInNames(reduce(state, close('a', 'b')))).toEqual(['__Tabs', 'Banks']);
  expect(reduce(state, close('c'))).toBe(state);
  const lone = run(resetTo('Strategy'));
  expect(signedInNames(reduce(lone, close(signedInRoutes(lone)[0]!.key)))).toEqual(['__Tabs']);
});

test('a modal keeps the pages behind it, and stays open when navigating to its branch', () => {
  const state = run(go('Strategy'), go('GlobalModal'));
  expect(reduce(state, go('__SignedIn'))).toBe(state);
  const after = reduce(state, go('Banks'));
  expect(after.routes).toHaveLength(1);
  expect(signedInNames(after)).toEqual(['__Tabs', 'Strategy', 'Banks']);
});

test('a branch is reset when it is left, a tab is not', () => {
  expect(signedInNames(run(go('Strategy'), go('Login'), go('__SignedIn')))).toEqual(['__Tabs']);
  expect(path(run(go('Account'), go('Banks'), tab('Inbox'), tab('Account')))).toContain('Banks');
});

test('parameters reach a page anywhere in the tree', () => {
  const state = run(go('Strategy', {}, 'a'), go('Banks'));
  const after = reduce(state, { type: 'Navigation/SET_PARAMS', key: 'a', params: { tab: 2 } });
  expect(path(after)).toEqual(path(state));
  expect(signedInRoutes(after)[1]?.params).toEqual({ tab: 2 });
});
