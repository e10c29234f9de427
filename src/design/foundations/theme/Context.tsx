/*
 * Provides the theme that components read with `useTheme`. The default provider combines the
 * stored preference, the system's mode and the design system chosen by the feature flag into one
 * value, and keeps the status bar in step with the mode. The dynamic provider starts from the
 * value above it and replaces parts of it for its children, so it can be nested. Both publish
 * through the same context, and the nearest one wins.
 */
import { type PropsWithChildren, useCallback, useLayoutEffect, useMemo, useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { usePersistentStorage } from '../../../core/storage/usePersistentStorage';
import { fendoColors, getSingleColorTheme, type Palette, vdlColors_DEPRECATED } from './palettes';
import { setStatusBarMode } from './statusBar';
import { hasOSDarkMode, modeOf, PREFERENCE_KEY, useSystemMode } from './systemMode';
import type { ColorTheme, ThemeMode, ThemePreference, ThemeValue } from './types';
import { ThemeValueContext, useTheme } from './useTheme';

/**
 * Typed as `unknown[]` so that `includes` accepts whatever storage returns, while `satisfies`
 * still checks the entries.
 */
const preferences: unknown[] = ['automatic', 'always-light', 'always-dark'] satisfies ThemePreference[];

/**
 * Keep the identity of `colorTheme` stable between renders: a new object with equal content builds
 * a single-colour palette again and updates everything that reads the theme.
 */
export const useCustomColorTheme = (colorTheme: ColorTheme | undefined, fallback: Palette) =>
  useMemo(() => {
    if (!colorTheme) return fallback;
    if (colorTheme.type === 'single_color') return getSingleColorTheme(colorTheme.color);
    return colorTheme.type === 'fendo' ? fendoColors : vdlColors_DEPRECATED;
  }, [colorTheme, fallback]);

export const getInversedTheme = (mode: ThemeMode): ThemeMode => {
  if (mode === 'light') return 'dark';
  // An unexpected value at runtime is logged and returned unchanged, so rendering goes on.
  if (mode !== 'dark') generalLogger.error(`Could not determine inverse theme for ${String(mode)}`);
  return mode === 'dark' ? 'light' : mode;
};

const designSystem = (useFendo: boolean): Pick<ThemeValue, 'useFendo' | 'colorTheme'> => ({
  useFendo,
  colorTheme: { type: useFendo ? 'fendo' : 'vdl' },
});

/** Developer switches apply until the feature flag changes. */
const useDesignSystem = (useFendoFF: boolean) => {
  const [flag, setFlag] = useState(useFendoFF);
  const [design, setDesign] = useState(() => designSystem(useFendoFF));
  // Kept in state so that the setters are created once and the value returned below changes only
  // with the design.
  const [setters] = useState(() => ({
    // Choosing the design that is already active returns the same state, which keeps a custom
    // colour theme. A real switch replaces it: a single colour set under "vdl" becomes "fendo"
    // when `on` turns true.
    setUseFendo_INTERNAL_ONLY: (on: boolean) => setDesign((now) => (now.useFendo === on ? now : designSystem(on))),
    setColorTheme_INTERNAL_ONLY: (colorTheme: ColorTheme) => setDesign((now) => ({ ...now, colorTheme })),
  }));
  // Setting state while rendering makes React render again before it continues with the children,
  // so they don't see the old design. `setFlag` ends the loop, as the condition is false in the
  // next pass.
  if (flag !== useFendoFF) {
    setFlag(useFendoFF);
    setters.setUseFendo_INTERNAL_ONLY(useFendoFF);
  }
  return useMemo(() => ({ ...design, ...setters }), [design, setters]);
};

const DefaultProvider = ({ useFendoFF, children }: PropsWithChildren<{ useFendoFF: boolean }>) => {
  const hasAutomaticThemeMode = hasOSDarkMode();
  const { value: stored, setValue: store } = usePersistentStorage<ThemePreference>(PREFERENCE_KEY);
  const system = useSystemMode();
  const design = useDesignSystem(useFendoFF);
  const colors = useCustomColorTheme(design.colorTheme, vdlColors_DEPRECATED);
  // The storage logs a failure. The preference then applies until the app restarts.
  const setPreference = useCallback((chosen: ThemePreference) => void store(chosen).catch(() => {}), [store]);

  const standard = hasAutomaticThemeMode ? 'automatic' : 'always-light';
  // A missing or unknown stored value gives the standard, so `modeOf` gets only known preferences.
  const preference = stored && preferences.includes(stored) ? stored : standard;
  const mode = modeOf(preference, system);
  // Before the effects of pages, which may choose another mode.
  useLayoutEffect(() => setStatusBarMode(mode), [mode]);

  const value = useMemo(
    () => ({ ...design, mode, colors, preference, setPreference, hasAutomaticThemeMode }),
    [design, mode, colors, preference, setPreference, hasAutomaticThemeMode],
  );
  return <ThemeValueContext value={value}>{children}</ThemeValueContext>;
};

type Override = PropsWithChildren<{
  mode: ThemeMode;
  /**
   * Independent of `colorParams`: setting only this flag leaves the palette as it is above.
   */
  useFendo?: boolean;
  colorParams?: ColorTheme;
  inverseTheme?: boolean;
}>;

/** Changes the theme for its children. Doesn't change the status bar, which the screen controls. */
const DynamicProvider = ({ mode, useFendo, colorParams, inverseTheme = false, children }: Override) => {
  const above = useTheme();
  const colors = useCustomColorTheme(colorParams, above.colors);
  // A choice made below this provider stays in its state. It changes the preference that children
  // read, but is not stored and doesn't change `mode`, which comes from the props.
  const [chosen, setPreference] = useState<ThemePreference>();
  const value = useMemo(
    () => ({
      ...above,
      mode: inverseTheme ? getInversedTheme(mode) : mode,
      colors,
      colorTheme: colorParams ?? above.colorTheme,
      useFendo: useFendo ?? above.useFendo,
      preference: chosen ?? (mode === 'dark' ? 'always-dark' : 'always-light'),
      setPreference,
      hasAutomaticThemeMode: false,
    }),
    [above, mode, inverseTheme, colors, colorParams, useFendo, chosen],
  );
  return <ThemeValueContext value={value}>{children}</ThemeValueContext>;
};

export const DarkMode = ({ children }: PropsWithChildren) => <DynamicProvider mode="dark">{children}</DynamicProvider>;

export const LightMode = ({ children }: PropsWithChildren) => (
  <DynamicProvider mode="light">{children}</DynamicProvider>
);

/**
 * `Object.assign` adds the providers to the context object itself, so `ThemeContext` and
 * `ThemeValueContext` are the same context.
 */
export const ThemeContext = Object.assign(ThemeValueContext, {
  DefaultProvider,
  DynamicProvider,
  DarkProvider: DarkMode,
  LightProvider: LightMode,
});
