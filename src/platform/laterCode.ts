import { useEffect, useState } from 'react';

import { whenIdle } from './whenIdle';

const waiting = new Set<() => Promise<unknown>>();

/** Loads all code that waits to be needed, one part after another whenever there is time, so that none is waited for. */
export const loadAllCode = () => {
  const [load] = waiting;
  if (!load) return;
  waiting.delete(load);
  whenIdle(() => void load().then(loadAllCode, loadAllCode));
};

/** Code that is loaded when it is first needed. What could not be loaded is tried again. */
export const laterCode = <Code>(load: () => Promise<Code>) => {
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
  waiting.add(loadOnce);
  return { load: loadOnce, peek: () => loaded };
};

/**
 * What a file names that is itself loaded later: `laterFrom(() => import('./later'))('Holding')` loads both.
 * The place of an `import()` carries the addresses of all files that the code lies in: here, the named file has them.
 */
export const laterFrom =
  <Loads extends { [Name in keyof Loads]: () => Promise<unknown> }>(loadList: () => Promise<Loads>) =>
  <Name extends keyof Loads>(name: Name) =>
  () =>
    loadList().then((loads) => loads[name]()) as ReturnType<Loads[Name]>;

const PAUSE = 3000;

/** For what stands outside the pages, where a failure would take the whole app: tries again until the code is there. */
export const untilLoaded =
  <Code>(load: () => Promise<Code>) =>
  (): Promise<Code> =>
    load().catch(async () => {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      return untilLoaded(load)();
    });

/**
 * What a promise brings, and undefined until then; a failure is thrown to the page's boundary.
 * Not React's own way of waiting: after a fallback it holds back for 300 ms what comes next.
 */
export const useArrival = <Value>(promise: Promise<Value>, already?: Value) => {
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
