/*
 * Shares the theme value through a React context, with a hook for function components and a
 * wrapper for components that expect a prop. Without a provider, readers get a dark default whose
 * setters do nothing.
 */
import { type ComponentType, createContext, useContext } from 'react';

import { vdlColors_DEPRECATED } from './palettes';
import type { ThemeValue } from './types';

const nothing = () => {};

export const ThemeValueContext = createContext<ThemeValue>({
  mode: 'dark',
  colors: vdlColors_DEPRECATED,
  colorTheme: { type: 'vdl' },
  setColorTheme_INTERNAL_ONLY: nothing,
  useFendo: false,
  setUseFendo_INTERNAL_ONLY: nothing,
  preference: 'automatic',
  setPreference: nothing,
  hasAutomaticThemeMode: true,
});

export const useTheme = () => useContext(ThemeValueContext);

/** Adds the `theme` prop to a component. */
export const withTheme =
  <Props extends { theme: ThemeValue }>(Component: ComponentType<Props>) =>
  (props: Omit<Props, 'theme'> & { theme?: ThemeValue }) => {
    const theme = useTheme();
    // Spread last, so a `theme` from the caller wins over the context.
    return <Component {...({ theme, ...props } as Props)} />;
  };
