import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { trackEvent } from '../../core/analytics/facade';
import { createStoreAt } from '../../core/analytics/testing';
import { generalLogger } from '../../core/reporting/loggers';
import { answer } from '../../core/testing';
import { mergeJson } from '../../utils/json';
import type { CustomActions } from './kinds';
import { getCustomActions } from './ports';
import type { HandleUiAction, UiAction } from './types';
import { SduiUiActionProvider, useHandleUiAction } from './uiAction';

jest.mock('../../core/analytics/facade');
jest.mock('../globalDrawer/useGlobalDrawer', () => ({ useGlobalDrawer: () => ({ openDrawer: () => {} }) }));

const getHandler = async (handleUiAction?: HandleUiAction, store = createStoreAt()) => {
  const wrapper = ({ children }: PropsWithChildren) =>
    store.wrapper({
      children: <SduiUiActionProvider handleUiAction={handleUiAction}>{children}</SduiUiActionProvider>,
    });
  const { result } = await renderHook(useHandleUiAction, { wrapper });
  return result.current;
};

test('an action sends its event with the screen’s properties, and then runs the screen’s handler', async () => {
  const own = jest.fn(() => 'done');
  const handle = await getHandler(own);
  const action: UiAction = {
    __typename: 'DoNothingUiAction',
    analyticsEvent: { eventName: 'tap', properties: { card: { id: 1, place: 2 }, kind: 'a' } },
  };
  const properties = { card: { place: 3 } };
  expect(handle(action, properties, { amount: 1 })).toBe('done');
  expect(trackEvent).toHaveBeenCalledWith('tap', { card: { id: 1, place: 3 }, kind: 'a' });
  expect(own).toHaveBeenCalledWith(action, properties, { amount: 1 });
});

test('a prompt is marked as seen even by an invalid action, and a failure is ignored', async () => {
  const calls = answer({ SetPromptAsSeen: { data: { setPromptAsSeen: { success: true } } } });
  const handle = await getHandler();
  handle({ __typename: 'DoNothingUiAction', promptSeenEvent: { promptId: 'p1' } });
  await waitFor(() => expect(calls).toHaveLength(1));
  expect(calls[0]!.body).toMatchObject({ variables: { promptId: 'p1', accountId: 'general' } });

  const failing = answer({});
  handle({ __typename: 'DoNothingUiAction', promptSeenEvent: { promptId: 'p2' } });
  await waitFor(() => expect(failing.length).toBeGreaterThan(0));
});

test('a failed action is logged, even if its caller does not wait for it', async () => {
  const failure = new Error('The chat did not answer');
  const openChat = { run: () => () => Promise.reject(failure) };
  getCustomActions.fill(() => ({ OPEN_CRM_CHAT: openChat }) as unknown as CustomActions);
  const note = jest.spyOn(generalLogger, 'error');
  const handle = await getHandler();
  void handle({ __typename: 'CustomUiAction', customActionId: 'OPEN_CRM_CHAT' });
  await waitFor(() => expect(note).toHaveBeenCalledWith(expect.any(String), failure));
});

test('data from the service cannot modify other objects', () => {
  const sent = JSON.parse(
    '{ "__proto__": { "a": 1 }, "constructor": { "prototype": { "a": 1 } }, "b": { "c": [1, 2] } }',
  );
  expect(mergeJson({ b: { c: [3, 4, 5], d: 6 } }, sent)).toEqual({ b: { c: [1, 2], d: 6 } });
  expect(({} as { a?: number }).a).toBeUndefined();
});
