import { createElement, useEffect, useState } from 'react';

import { Spinner } from '../design/widgets/basics/VelorSpinner';
import { FullScreenError } from '../design/widgets/error-pages/FullScreenError';
import { lazyCode, usePromise } from '../utils/lazyCode';
import { ErrorBoundary } from './boundaries/ErrorBoundary';
import type { Screen, ScreenProps } from './router/navigator';

const failure = { name: 'Page failed', message: 'A page failed to load or to render' };

// A separate component, so that its code only loads when a page has failed.
const PageFailed = ({ tryAgain }: { tryAgain: () => void }) => <FullScreenError error={failure} refetch={tryAgain} />;

const LOADING_DELAY = 300;

/** Shows a loading indicator after a short delay: on a slow connection an empty page looks broken. */
const LoadingPage = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, LOADING_DELAY, true);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Spinner flex={1} />;
};

type PreloadableScreen = Screen & { preload: () => Promise<Screen> };

const isPreloadable = (page: Screen): page is PreloadableScreen => 'preload' in page;

/**
 * Page whose code loads when it is first opened: `lazyScreen(() => import('./Holding'), 'Holding')`. Errors stay inside
 * the page, with a button to try again.
 */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, Screen>>,
  name: Name,
): PreloadableScreen => {
  const code = lazyCode(async () => {
    const page: Screen = (await load())[name];
    // The page itself may be lazy, too: load both in one step.
    if (isPreloadable(page)) await page.preload();
    return page;
  });

  const Content = ({ page, ...props }: ScreenProps & { page: Promise<Screen> }) => {
    const Page = usePromise(page, code.peek());
    return Page ? createElement(Page, props) : <LoadingPage />;
  };

  const LazyScreen = (props: ScreenProps) => {
    // Each attempt keeps its promise: creating one per render would restart a failed load endlessly.
    const [attempt, setAttempt] = useState(() => ({ page: code.load() }));
    const tryAgain = () => setAttempt({ page: code.load() });
    return (
      <ErrorBoundary source={attempt} context={{ app: { screen: name } }} fallback={<PageFailed tryAgain={tryAgain} />}>
        <Content {...props} {...attempt} />
      </ErrorBoundary>
    );
  };
  /** Call it for a page that will certainly open next. */
  return Object.assign(LazyScreen, { preload: code.load });
};

/**
 * Lazy pages by name. Use it for pages that share most of their code, or when `load` returns `lazyScreen`s, so that the
 * start bundle only contains their names.
 */
export const lazyScreens = <Name extends string>(load: () => Promise<Record<Name, Screen>>, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, lazyScreen(load, name)]));
