import { act, renderHook } from '@testing-library/react-native';

import { type Backend, createBackend } from '../../../service/backend';
import { connectOwnClient } from '../../core/graphql/testing';
import { answer, createCoreStore } from '../../core/testing';
import { loadTopContent, useIsTopContentReady } from './topContent';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test.each([
  ['until it has loaded', async ({ controls }: Backend) => controls.release()],
  ['for a second at most', () => pass(200)],
])('the total waits for the content above it, %s', async (_, end) => {
  const backend = createBackend();
  await connectOwnClient({ backend });
  answer({ 'GET /user/v2/banks': { success: true, banks: [] } });
  backend.controls.setFault('AppConfigHomeBannerQuery', { hold: true });
  const loading = createCoreStore().dispatch(loadTopContent());
  const { result } = await renderHook(useIsTopContentReady);
  await pass(850);
  expect(result.current).toBe(false);
  await end(backend);
  await pass(10);
  expect(result.current).toBe(true);
  backend.controls.release();
  await loading;
});
