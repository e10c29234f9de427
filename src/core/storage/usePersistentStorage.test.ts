import { act, renderHook, waitFor } from '@testing-library/react-native';

import { storage } from '../../platform/storage';
import { jsonStorage } from './jsonStorage';
import { usePersistentStorage } from './usePersistentStorage';

const KEY = 'counter';
beforeEach(() => storage.removeItem(KEY));
afterEach(() => jest.restoreAllMocks());

const draw = () => renderHook(() => usePersistentStorage<number>(KEY));

test('a hook returns the stored value, or null if there is none', async () => {
  const first = await draw();
  await waitFor(() => expect(first.result.current).toMatchObject({ value: null, didLoad: true }));
  await act(() => first.result.current.setValue(5));
  const second = await draw();
  await waitFor(() => expect(second.result.current).toMatchObject({ value: 5, didLoad: true }));
});

test('a value set before the first read ends is kept, and updates build on each other', async () => {
  await jsonStorage.set(KEY, 1);
  let endReading!: (text: string) => void;
  jest.spyOn(storage, 'getItem').mockReturnValue(new Promise((resolve) => (endReading = resolve)));
  const { result } = await draw();
  expect(result.current).toMatchObject({ value: null, didLoad: false });
  await act(async () => {
    await result.current.setValue(10);
    void result.current.setValue((current) => (current ?? 0) + 1);
    await result.current.setValue((current) => (current ?? 0) + 1);
  });
  await act(async () => endReading('1'));
  expect(result.current).toMatchObject({ value: 12, didLoad: true });
  jest.restoreAllMocks();
  expect(await jsonStorage.get(KEY)).toBe(12);
});

test('a failed read ends loading; a failed write keeps the value and rejects', async () => {
  await storage.setItem(KEY, '{broken');
  const { result } = await draw();
  await waitFor(() => expect(result.current).toMatchObject({ value: null, didLoad: true }));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('Full'));
  await act(() => expect(result.current.setValue(7)).rejects.toThrow('Full'));
  expect(result.current.value).toBe(7);
});
