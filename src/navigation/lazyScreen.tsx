import { createElement, useEffect, useState } from 'react';

import { FullScreenError } from '../design/widgets/error-pages/FullScreenError';
import { whenIdle } from '../platform/whenIdle';
import { ErrorBoundary } from './boundaries/ErrorBoundary';
import type { Screen, ScreenProps } from './router/navigator';

const waiting = new Set<() => Promise<unknown>>();

/** Loads the code of all pages, one after another whenever there is time, so that none is waited for. */
export const preloadScreens = () => {
  const [load] = waiting;
  if (!load) return;
  waiting.delete(load);
  whenIdle(() => void load().then(preloadScreens, preloadScreens));
};

const failure = { name: 'Page failed', message: 'A page could not be drawn or its code not be loaded' };

/**
 * A page whose code is loaded when it is first opened: `lazyScreen(() => import('./Holding'), 'Holding')`.
 * What goes wrong in it stays in it, and can be tried again.
 */
export const lazyScreen = <Name extends string>(load: () => Promise<Record<Name, Screen>>, name: Name) => {
  let loading: Promise<Screen> | undefined;
  let loaded: Screen | undefined;
  const loadOnce = () => {
    loading ??= load().then(
      (module) => (loaded = module[name]),
      (error: unknown) => {
        loading = undefined;
        throw error;
      },
    );
    return loading;
  };
  waiting.add(loadOnce);

  // No `Suspense`: React holds back for 300 ms what comes after a fallback, and the page would stay empty so long.
  const Content = ({ page, ...props }: ScreenProps & { page: Promise<Screen> }) => {
    const [{ screen, error }, setResult] = useState<{ screen?: Screen; error?: unknown }>({ screen: loaded });
    useEffect(() => {
      if (screen) return undefined;
      let isWaiting = true;
      const end = (result: { screen?: Screen; error?: unknown }) => isWaiting && setResult(result);
      page.then(
        (arrived) => end({ screen: arrived }),
        (reason: unknown) => end({ error: reason }),
      );
      return () => {
        isWaiting = false;
      };
    }, [page, screen]);
    if (error) throw error;
    return screen ? createElement(screen, props) : null;
  };

  const LazyScreen = (props: ScreenProps) => {
    // Each attempt keeps what it waits for, else one that fails begins again by itself and never ends.
    const [attempt, setAttempt] = useState(() => ({ page: loadOnce() }));
    const tryAgain = () => setAttempt({ page: loadOnce() });
    return (
      <ErrorBoundary
        source={attempt}
        context={{ app: { screen: name } }}
        fallback={<FullScreenError error={failure} refetch={tryAgain} />}
      >
        <Content {...props} {...attempt} />
      </ErrorBoundary>
    );
  };
  /** For a page that is sure to come next. */
  return Object.assign(LazyScreen, { preload: loadOnce });
};
