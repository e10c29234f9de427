import { useEffect, useState } from 'react';

import { whenIdle } from './whenIdle';

const pendingLoads = new Set<() => Promise<unknown>>();

/** Preloads all lazy code one part at a time while the app is idle, so that nothing has to wait for it later. */
export const loadAllCode = () => {
  const [load] = pendingLoads;
  if (!load) return;
  pendingLoads.delete(load);
  whenIdle(() => void load().then(loadAllCode, loadAllCode));
};

/** Code that loads on first use. A failed load is tried again at the next use. */
export const lazyCode = <Code>(load: () => Promise<Code>) => {
  let loading: Promise<Code> | undefined;
  let loaded: Code | undefined;
  const loadOnce = () => {
    loading ??= load().then(
      (code) => (loaded = code),
      (error: unknown) => {
        loading = undefined;
        throw error;
      },
    );
    return loading;
  };
  pendingLoads.add(loadOnce);
  return { load: loadOnce, peek: () => loaded };
};

/**
 * Lazy code from a file that is itself loaded lazily: `lazyFrom(() => import('./later'))('Holding')` loads both. Each
 * `import()` adds the addresses of its files to the bundle: here, only to the lazy file.
 */
export const lazyFrom =
  <Loads extends { [Name in keyof Loads]: () => Promise<unknown> }>(loadList: () => Promise<Loads>) =>
  <Name extends keyof Loads>(name: Name) =>
  () =>
    loadList().then((loads) => loads[name]()) as ReturnType<Loads[Name]>;

const PAUSE = 3000;

/**
 * Retries until the code has loaded. For components outside the pages, where an error would take down the whole app.
 */
export const retryUntilLoaded =
  <Code>(load: () => Promise<Code>) =>
  (): Promise<Code> =>
    load().catch(async () => {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      return retryUntilLoaded(load)();
    });

/**
 * Value of a promise, undefined until it resolves. Errors are thrown to the page's error boundary. Not React's
 * Suspense, because that delays the next content by 300 ms after a fallback.
 */
export const usePromise = <Value>(promise: Promise<Value>, already?: Value) => {
  const [{ value, error }, setResult] = useState<{ value?: Value; error?: unknown }>({ value: already });
  useEffect(() => {
    if (value) return undefined;
    let isWaiting = true;
    const end = (result: { value?: Value; error?: unknown }) => isWaiting && setResult(result);
    promise.then(
      (arrived) => end({ value: arrived }),
      (reason: unknown) => end({ error: reason }),
    );
    return () => {
      isWaiting = false;
    };
  }, [promise, value]);
  if (error) throw error;
  return value;
};
