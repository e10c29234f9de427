/*
 * Provides what widgets otherwise get from the app: a Redux store with fixed state, safe area
 * measures and a theme. The ports are filled during the first render of this component, before its
 * children render, so a widget can use them at once.
 */
import { configureStore } from '@reduxjs/toolkit';
import { type PropsWithChildren, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ThemeContext } from '../foundations/theme/Context';
import type { ThemeMode } from '../foundations/theme/types';
import { fillPorts } from './ports';

export interface Look {
  mode?: ThemeMode;
  look?: 'vdl' | 'fendo';
}

/**
 * Kept outside the component so that the theme provider gets the same object on each render.
 */
const colorParams = { vdl: { type: 'vdl' }, fendo: { type: 'fendo' } } as const;

/**
 * Used where the platform has no initial measures. `SafeAreaProvider` shows no children until it
 * has insets, so without these a test would render nothing.
 */
const noInsets = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/** Theme, store and ports for rendering a widget without the app. */
export const Surroundings = ({ mode = 'light', look = 'vdl', children }: PropsWithChildren<Look>) => {
  // The initializer runs on the first render and not on later ones, so the store survives
  // rerenders and changes of theme.
  const [store] = useState(() => {
    fillPorts();
    return configureStore({
      reducer: {
        // These reducers ignore both state and action, so dispatching can't change what the state
        // contains.
        nav: () => ({ key: 'root', index: 0, routes: [] }),
        pageMemory: () => ({ pages: {} }),
        user: () => ({ user: null }),
      },
    });
  });
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets}>
        <ThemeContext.DynamicProvider mode={mode} useFendo={look === 'fendo'} colorParams={colorParams[look]}>
          {children}
        </ThemeContext.DynamicProvider>
      </SafeAreaProvider>
    </Provider>
  );
};
