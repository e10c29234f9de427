import { createElement, useEffect, useState } from 'react';

import { Spinner } from '../design/widgets/basics/VelorSpinner';
import { FullScreenError } from '../design/widgets/error-pages/FullScreenError';
import { laterCode, useArrival } from '../platform/laterCode';
import { ErrorBoundary } from './boundaries/ErrorBoundary';
import type { Screen, ScreenProps } from './router/navigator';

const failure = { name: 'Page failed', message: 'A page could not be drawn or its code not be loaded' };

// In a component of its own, so that its code is loaded for pages that fail only.
const PageFailed = ({ tryAgain }: { tryAgain: () => void }) => <FullScreenError error={failure} refetch={tryAgain} />;

const UNNOTICED = 300;

/** On a slow connection the code of a page takes seconds, and an empty page looks broken. */
const Waiting = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, UNNOTICED, true);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <Spinner flex={1} />;
};

type PreloadableScreen = Screen & { preload: () => Promise<Screen> };

const isPreloadable = (page: Screen): page is PreloadableScreen => 'preload' in page;

/**
 * A page whose code is loaded when it is first opened: `lazyScreen(() => import('./Holding'), 'Holding')`.
 * What goes wrong in it stays in it, and can be tried again.
 */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, Screen>>,
  name: Name,
): PreloadableScreen => {
  const code = laterCode(async () => {
    const page: Screen = (await load())[name];
    // From a list of lazy pages: one wait for both.
    if (isPreloadable(page)) await page.preload();
    return page;
  });

  const Content = ({ page, ...props }: ScreenProps & { page: Promise<Screen> }) => {
    const Page = useArrival(page, code.peek());
    return Page ? createElement(Page, props) : <Waiting />;
  };

  const LazyScreen = (props: ScreenProps) => {
    // Each attempt keeps what it waits for, else one that fails begins again by itself and never ends.
    const [attempt, setAttempt] = useState(() => ({ page: code.load() }));
    const tryAgain = () => setAttempt({ page: code.load() });
    return (
      <ErrorBoundary source={attempt} context={{ app: { screen: name } }} fallback={<PageFailed tryAgain={tryAgain} />}>
        <Content {...props} {...attempt} />
      </ErrorBoundary>
    );
  };
  /** For a page that is sure to come next. */
  return Object.assign(LazyScreen, { preload: code.load });
};

/**
 * Pages that share most of their code, and are loaded together: by their names, as `load` brings them.
 * Or many, each a `lazyScreen` in what `load` brings: then the start carries their names alone.
 */
export const lazyScreens = <Name extends string>(load: () => Promise<Record<Name, Screen>>, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, lazyScreen(load, name)]));
