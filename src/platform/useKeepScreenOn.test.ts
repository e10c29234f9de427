import { act, renderHook } from '@testing-library/react-native';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

import { useKeepScreenOn } from './useKeepScreenOn';

jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: jest.fn(),
  deactivateKeepAwake: jest.fn(async () => {}),
}));

test('a wake lock that is granted after the page has closed is released', async () => {
  let allow!: () => void;
  jest.mocked(activateKeepAwakeAsync).mockReturnValueOnce(new Promise((resolve) => (allow = resolve)));
  const { unmount } = await renderHook(() => useKeepScreenOn());
  await unmount();
  expect(deactivateKeepAwake).not.toHaveBeenCalled();
  await act(async () => allow());
  expect(deactivateKeepAwake).toHaveBeenCalledWith(jest.mocked(activateKeepAwakeAsync).mock.lastCall?.[0]);
});
