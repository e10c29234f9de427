/*
 * Runs useProjections against an in-process backend whose chart calls can be held or made to fail.
 * The first test checks how quickly changing inputs are reduced to few requests, the second that
 * failures are retried. Both use a fresh backend and client, so no cached chart carries over.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';

import { createBackend } from '../../../../../service/backend';
import { createTestClient } from '../../../../core/graphql/testing';
import { type ProjectionInputs, useProjections } from './useProjections';

test('a moving slider sends one request at a time, its last value wins, and a reset does not wait', async () => {
  const backend = createBackend();
  const client = createTestClient({ backend, signedInAs: 'ben@example.com' });
  const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const { result, rerender } = await renderHook((inputs: ProjectionInputs) => useProjections('B1', inputs), {
    wrapper,
    initialProps: {},
  });
  await waitFor(() => expect(result.current.current).toHaveLength(41));
  // The last point under default inputs, kept as the reference for the checks below.
  const own = result.current.current.at(-1)?.y;
  // Lists the deposits requested so far, leaving out the ideal chart and the calls with default
  // inputs.
  const sent = () =>
    backend.controls
      .callsOf('VelorFutureChart')
      .map(({ input }) => input as { type: string; M?: number })
      .flatMap(({ type, M }) => (type === 'current' && M ? [M] : []));

  backend.controls.setFault('VelorFutureChart', { hold: true, times: 1 });
  // 100 goes out because nothing is loading; 125, 150 and 175 find that request still held, so
  // only the newest input is sent after the release.
  for (const M of [100, 125, 150, 175]) await rerender({ M });
  await waitFor(() => expect(sent()).toEqual([100]));
  // While the request is held, previousData keeps the old curve on screen.
  expect(result.current.current.at(-1)?.y).toBe(own);

  await act(async () => backend.controls.release('VelorFutureChart'));
  await waitFor(() => expect(sent()).toEqual([100, 175]));
  // 41 yearly points span 40 years, so the deposits alone add 175 * 52 * 40 = 364,000; growth must
  // push the value above that.
  await waitFor(() => expect(result.current.current.at(-1)?.y).toBeGreaterThan(own! + 175 * 52 * 40));

  // This request is never released, so the old end value can return only if the reset skips the
  // wait.
  backend.controls.setFault('VelorFutureChart', { hold: true, times: 1 });
  await rerender({ M: 200 });
  await rerender({});
  await waitFor(() => expect(result.current.current.at(-1)?.y).toBe(own));
});

test('a failed projection is retried until it loads', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  AppState.currentState = 'active';
  const backend = createBackend();
  backend.controls.setFault('VelorFutureChart', { html: 502 });
  const client = createTestClient({ backend, signedInAs: 'ben@example.com' });
  const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>;
  const { result } = await renderHook(() => useProjections('B1', {}), { wrapper });
  // The async variant lets promises settle between timers, so a failed call can schedule its next
  // retry within the same pass.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  await pass(30);
  // A failure shows up as empty curves, not as an error.
  expect(result.current).toEqual({ ideal: [], current: [] });

  backend.controls.release();
  await pass(15);
  await waitFor(() => expect([result.current.ideal.length, result.current.current.length]).toEqual([41, 41]));
  jest.useRealTimers();
});
