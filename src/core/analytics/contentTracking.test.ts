/*
 * Checks how often the tracking hooks send and which defaults they fill in. The facade is
 * replaced, so `mockSent` gets the finished event, while a hand-made focus object lets the test
 * decide when the screen gains focus.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useScreenFocus } from '../ports';
import { useTrackImpression, useTrackTap, useTrackView } from './contentTracking';
import { createStoreAt } from './testing';

const mockSent = jest.fn();
// Jest moves this call above the imports, so the factory may touch `mockSent` only later, when an
// event is dispatched. The `mock` prefix is what permits the reference.
jest.mock('./facade', () => ({ trackInteractionEvent: (event: object) => async () => mockSent(event) }));

beforeEach(() => mockSent.mockClear());

test('an impression is sent once, when its screen gets focus; a view only if it already has focus', async () => {
  const listeners = new Set<() => void>();
  const focus = {
    isFocused: () => false,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
  useScreenFocus.fill(() => focus);
  await renderHook(
    () => {
      useTrackImpression({ universalContentId: 'c1', index: 2 });
      useTrackView({ universalContentId: 'c1' });
    },
    { wrapper: createStoreAt().wrapper },
  );
  expect(mockSent).not.toHaveBeenCalled();
  // The second round reaches the same listener, but the impression was already sent. The view hook
  // registers no listener, so neither round sends a view.
  for (const _ of ['first', 'again']) await act(async () => listeners.forEach((listener) => listener()));
  expect(mockSent.mock.calls).toEqual([
    [
      expect.objectContaining({
        componentType: 'preview',
        actionType: 'impression',
        contentId: 'c1',
        index: 2,
        strategyKey: '',
        velorOrganization: 'unknown',
      }),
    ],
  ]);
});

test('every tap is sent', async () => {
  // An empty `componentId` is kept, because parameter defaults replace only undefined.
  const { result } = await renderHook(() => useTrackTap({ componentId: '' }), { wrapper: createStoreAt().wrapper });
  result.current();
  result.current();
  expect(mockSent).toHaveBeenCalledTimes(2);
  expect(mockSent).toHaveBeenLastCalledWith(
    expect.objectContaining({ componentType: 'tap_component', componentId: '', velorOrganization: 'Velor' }),
  );
});
