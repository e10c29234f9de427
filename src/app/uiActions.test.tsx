import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import * as corePorts from '../core/ports';
import { throwErrorSafe } from '../core/reporting/errors';
import { CustomUiActionId } from '../graphql/generated/schema';
import { openAppStore } from '../navigation/blocking/openAppStore';
import { allRouteNames, getRouteNames } from '../navigation/routeNames';
import { createRootNavigator } from '../navigation/tree';
import { GlobalDrawerContext } from '../sdui/globalDrawer/useGlobalDrawer';
import { startSduiFundingFlow } from '../sdui/uiAction/ports';
import type { UiAction } from '../sdui/uiAction/types';
import { useHandleUiAction } from '../sdui/uiAction/uiAction';
import type { JsonObject } from '../utils/json';
import { areas } from './areas';
import { fillPorts } from './ports';

jest.mock('../core/analytics/facade');
jest.mock('../navigation/blocking/openAppStore');
jest.mock('../navigation/openLink', () => ({
  ...jest.requireActual('../navigation/openLink'),
  openLink: (...given: unknown[]) => ({ type: 'openLink', given }),
}));
jest.mock('../core/reporting/errors', () => ({
  ...jest.requireActual('../core/reporting/errors'),
  throwErrorSafe: jest.fn(),
}));
// Mocks each command of an area as an action with its name and arguments.
function mockCommands(...names: string[]) {
  return Object.fromEntries(names.map((type) => [type, (...given: unknown[]) => ({ type, given })]));
}
jest.mock('../areas/Banks/shared/levelfills', () => mockCommands('enterLevelfillFlowByAccountId'));
jest.mock('../areas/Funding/shared/startFundingFlow', () => mockCommands('openFundingFlow'));
jest.mock('../areas/Onboarding/shared/continueOnboardV2', () => mockCommands('continueOnboardV2'));
jest.mock('../areas/Retirement/shared/rollovers', () =>
  mockCommands('cancelACATSTransfer', 'continueIRARollover', 'submitACATSTransfer', 'submitRolloverIntent'),
);
jest.mock('../areas/Support/shared/chat', () => mockCommands('openChatWindow', 'openNewChat'));
jest.mock('../areas/Withdrawals/shared/goToWithdraw', () => mockCommands('goToWithdraw'));

const openDrawer = jest.fn();
const dispatched: unknown[] = [];
const nav = { key: 'root', index: 0, routes: [{ key: 'Home', routeName: 'Home' }] };
const store = configureStore({
  reducer: (state: object = { nav }, action) => {
    if (!action.type.startsWith('@@')) dispatched.push(action);
    return state;
  },
  middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
});

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <GlobalDrawerContext.Provider value={{ openDrawer, closeDrawer: () => {} }}>
      {children}
    </GlobalDrawerContext.Provider>
  </Provider>
);

const handle = async (action: unknown, properties?: JsonObject, parameters?: JsonObject) => {
  const { result } = await renderHook(useHandleUiAction, { wrapper });
  return result.current(action as UiAction, properties, parameters);
};

beforeAll(() => {
  fillPorts();
  const names = allRouteNames(createRootNavigator(areas), areas);
  getRouteNames.fill(() => names);
  corePorts.startAccountOpeningForOnboarding.fill((...given) => command('startAccountOpening', ...given) as never);
  startSduiFundingFlow.fill((...given) => command('startSduiFundingFlow', ...given));
});

beforeEach(() => {
  dispatched.length = 0;
  jest.clearAllMocks();
});

const to = (routeName: string, params: object = {}) => ({ type: 'Navigation/NAVIGATE', routeName, params });
const command = (type: string, ...given: unknown[]) => ({ type, given });

const kinds: [UiAction, object | undefined][] = [
  [{ __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Fees' } }, to('Fees')],
  [
    { __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Strategy', params: { strategyKey: 'a' } } },
    to('Strategy', { strategyKey: 'a' }),
  ],
  [{ __typename: 'NavigateToExternalLinkUiAction', uri: 'mailto:a@b.c' }, command('openLink', 'mailto:a@b.c')],
  [
    { __typename: 'StartFundingFlowUiAction', fundingFlow: 'default-funding-flow', params: null },
    command('startSduiFundingFlow', 'default-funding-flow', undefined),
  ],
  [{ __typename: 'PlayVideoUiAction', videoUrl: '/film.mp4' }, to('FullScreenVideo', { videoUrl: '/film.mp4' })],
  [{ __typename: 'OpenGlobalModalUiAction', modalType: 'PromoNudge' }, to('GlobalModal', { modalType: 'PromoNudge' })],
  [{ __typename: 'DoNothingUiAction' }, undefined],
];

test.each(kinds)('%j has its effect', async (action, effect) => {
  await handle(action);
  expect(dispatched).toEqual(effect ? [effect] : []);
  expect(throwErrorSafe).not.toHaveBeenCalled();
});

test('drawers open with the props from the service', async () => {
  await handle({ __typename: 'OpenDrawerUiAction', drawer: { drawerId: 'cancel_drawer', props: { a: 1 } } });
  await handle({ __typename: 'OpenRichTextDrawerUiAction', richText: { json: {} } });
  expect(openDrawer.mock.calls).toEqual([
    ['cancel_drawer', { a: 1 }],
    ['richTextDrawer', { richText: { json: {} } }],
  ]);
});

const strategy = { strategyKey: 'growth', accountId: 'A1' };
const destinations = [{ percent: 1, destination: 'growth', amount: 0 }];

const recurring = { isRecurring: true, recurring: expect.anything(), flow: { forceRecurring: true } };

const custom: Record<CustomUiActionId, [params: JsonObject | null, effect?: object][]> = {
  CANCEL_ACATS_TRANSFER: [[{ acatsControlNumber: '7' }, command('cancelACATSTransfer', '7')]],
  CONTINUE_FLOW: [[null]],
  CONTINUE_IRA_ROLLOVER: [
    [
      { rolloverAccountInfo: { provider: 'A', amount: 1 } },
      command('continueIRARollover', { rolloverAccountInfo: { provider: 'A', amount: 2 } }),
    ],
  ],
  CONTINUE_ONBOARDING: [[null, command('continueOnboardV2')]],
  DISMISS_ACTION: [[null]],
  ENABLE_CASH: [[null]],
  ENTER_LEVELFILL_FLOW: [[{ accountId: 'A1' }, command('enterLevelfillFlowByAccountId', 'A1')]],
  NAVIGATE_CONTENT_VIDEO_VIEW: [
    [
      { contentId: 5 },
      {
        ...to('Content/UniversalContent', { universalContentId: 5, entryPoint: 'unknown_entry_point' }),
        key: 'universal-content-5',
      },
    ],
  ],
  NAVIGATE_DEPOSIT: [
    [null, command('openFundingFlow', 'default-funding-flow')],
    [
      { individualFundingStrategyKey: 'growth' },
      command('openFundingFlow', 'single-strategy-flow', { accountId: null, destinationType: 'custom', destinations }),
    ],
  ],
  NAVIGATE_FORCE_HOME: [[null, to('Home')]],
  NAVIGATE_RECURRING_DEPOSIT: [[null, command('openFundingFlow', 'default-funding-flow', recurring)]],
  NAVIGATE_RETIREMENT_ROLLOVER_BASE_IRA: [
    [{ a: 1 }, command('submitACATSTransfer', { a: 1 })],
    [null, command('submitACATSTransfer', undefined)],
  ],
  NAVIGATE_RETIREMENT_START: [[null, command('startAccountOpening', 'ira')]],
  NAVIGATE_RETIREMENT_SUBMIT_ROLLOVER_INTENT: [[null, command('submitRolloverIntent')]],
  NAVIGATE_TARGET_PORTFOLIO: [[null, command('openFundingFlow', 'default-funding-flow')]],
  OPEN_CRM_CHAT: [
    [null, command('openChatWindow')],
    [{ startNewChat: true }, command('openNewChat')],
  ],
  START_WITHDRAWAL_FROM_SINGLE_STRATEGY: [[null], [{ accountId: 'A1' }], [strategy, command('goToWithdraw', strategy)]],
  TOGGLE_ACTION: [[null]],
  UPDATE_APP_VERSION: [[null]],
};

const customCases = Object.entries(custom).flatMap(([id, cases]) =>
  cases.map(([params, effect]) => [id, params, effect] as const),
);

test.each(customCases)('%s with %j has its effect', async (customActionId, params, effect) => {
  await handle({ __typename: 'CustomUiAction', customActionId, params }, {}, { amount: 2 });
  expect(dispatched).toEqual(effect ? [effect] : []);
  expect(throwErrorSafe).not.toHaveBeenCalled();
  expect(openAppStore).toHaveBeenCalledTimes(customActionId === 'UPDATE_APP_VERSION' ? 1 : 0);
});

test('a withdrawal with a tutorial starts after the tutorial', async () => {
  const params = { ...strategy, tutorial: true };
  await handle({ __typename: 'CustomUiAction', customActionId: 'START_WITHDRAWAL_FROM_SINGLE_STRATEGY', params });
  expect(dispatched).not.toContainEqual(command('goToWithdraw', params));
  const [drawerId, { strategyKey, onCompleteTutorial }] = openDrawer.mock.calls[0];
  expect([drawerId, strategyKey]).toEqual(['withdrawalTutorial', 'growth']);
  onCompleteTutorial();
  expect(dispatched).toContainEqual(command('goToWithdraw', params));
});

const formatted = (action: { __typename: string }) =>
  `Got improperly formatted ${action.__typename} action: ${JSON.stringify(action)}`;

const malformed = [
  { __typename: 'NavigateToScreenUiAction' },
  { __typename: 'NavigateToScreenUiAction', destination: { screenId: '__Elsewhere' } },
  { __typename: 'NavigateToScreenUiAction', destination: { screenId: 'Fees', params: ['a'] } },
  { __typename: 'NavigateToExternalLinkUiAction', uri: null },
  { __typename: 'StartFundingFlowUiAction', fundingFlow: 'default-funding-flow', params: 'a' },
  { __typename: 'OpenDrawerUiAction', drawer: { drawerId: '' } },
  { __typename: 'OpenDrawerUiAction', drawer: { drawerId: 'cancel_drawer', props: [] } },
  { __typename: 'CustomUiAction', customActionId: 'constructor' },
  ...['ENTER_LEVELFILL_FLOW', 'NAVIGATE_CONTENT_VIDEO_VIEW', 'CANCEL_ACATS_TRANSFER', 'CONTINUE_IRA_ROLLOVER'].map(
    (customActionId) => ({ __typename: 'CustomUiAction', customActionId, params: null }),
  ),
].map((action): [object, string] => [action, formatted(action)]);

const unsupported: [object, string | RegExp][] = [
  [{ __typename: 'constructor' }, 'UiActionType not supported: constructor'],
  [{ __typename: 'OpenGlobalModalUiAction', modalType: 'toString' }, 'Got invalid global modal type: toString'],
  [
    { __typename: 'NavigateToSectionGroupStrategyScreenUiAction', sectionId: 'a' },
    'UiActionType not supported by useHandleGlobalUiAction: "NavigateToSectionGroupStrategyScreenUiAction".       Did you mean to specify a different action type, or use a screen specific uiAction handler?',
  ],
];

test.each([...malformed, ...unsupported])('%j is reported and does nothing', async (action, message) => {
  expect(await handle(action)).toBeUndefined();
  expect(jest.mocked(throwErrorSafe).mock.calls).toEqual([[expect.objectContaining({ message })]]);
  expect(dispatched).toEqual([]);
  expect(openDrawer).not.toHaveBeenCalled();
});
