import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { delay, defer, of } from 'rxjs';

import { useConfigLazyQuery, useConfigQuery } from './generated/operations';

/** Returns the requested version, or an error for the version "bad". */
const start = () => {
  const requested: unknown[] = [];
  const link = new ApolloLink(({ variables }) =>
    defer(() => {
      requested.push(variables.version);
      return variables.version === 'bad'
        ? of({ errors: [{ message: 'no' }] }).pipe(delay(1))
        : of({ data: { Config: { __typename: 'AppConfig', isBadVersion: variables.version === 'old' } } }).pipe(
            delay(1),
          );
    }),
  );
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  return { requested, wrapper };
};

test.each([true, false])('a query reports each response; refetches are shown only on request: %s', async (shows) => {
  const { wrapper } = start();
  const onCompleted = jest.fn();
  const loading: boolean[] = [];
  const { result } = await renderHook(
    () => {
      const query = useConfigQuery({ variables: { version: 'new' }, onCompleted, notifyOnNetworkStatusChange: shows });
      loading.push(query.loading);
      return query;
    },
    { wrapper },
  );
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));
  expect(result.current.data).toEqual(onCompleted.mock.lastCall?.[0]);

  loading.length = 0;
  await act(() => result.current.refetch());
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));
  expect(loading.includes(true)).toBe(shows);
});

test('a query calls back after a change of variables, even from the cache, and after a failure', async () => {
  const { requested, wrapper } = start();
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const loading: string[] = [];
  const { rerender } = await renderHook(
    ({ version }: { version: string }) => {
      const query = useConfigQuery({ variables: { version }, onCompleted, onError });
      if (query.loading) loading.push(version);
      return query;
    },
    { wrapper, initialProps: { version: 'new' } },
  );
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));
  await rerender({ version: 'old' });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));
  await rerender({ version: 'new' });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(3));
  expect(requested).toEqual(['new', 'old']);
  expect([...new Set(loading)]).toEqual(['new', 'old']);
  await rerender({ version: 'bad' });
  await waitFor(() => expect(onError).toHaveBeenCalledWith(expect.objectContaining({ message: 'no' })));
  expect(onCompleted).toHaveBeenCalledTimes(3);
});

test('a lazy query runs when called, and uses its initial variables for missing ones', async () => {
  const { requested, wrapper } = start();
  const onCompleted = jest.fn();
  const { result } = await renderHook(() => useConfigLazyQuery({ variables: { version: 'old' }, onCompleted }), {
    wrapper,
  });
  expect(requested).toEqual([]);
  await act(() => result.current[0]());
  await act(() => result.current[0]({ variables: { version: 'new' } }));
  expect(requested).toEqual(['old', 'new']);
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));
  expect(result.current[1].data?.Config?.isBadVersion).toBe(false);
});
