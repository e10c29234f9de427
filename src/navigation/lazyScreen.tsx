import { type ComponentType, lazy, Suspense } from 'react';

import { gotoHomeTab } from '../core/navigation/places';
import { useDispatch } from '../core/store/hooks';
import { FullScreenError } from '../design/widgets/error-pages/FullScreenError';
import { whenIdle } from '../platform/whenIdle';
import { ErrorBoundary } from './boundaries/ErrorBoundary';
import type { Screen } from './router/navigator';

const waiting = new Set<() => Promise<unknown>>();

/** Loads the code of all pages, one after another, so that none has to wait for it when it is opened. */
export const preloadScreens = () => {
  const [load] = waiting;
  if (!load) return;
  waiting.delete(load);
  whenIdle(
    () =>
      void load()
        .catch(() => {})
        .finally(preloadScreens),
  );
};
