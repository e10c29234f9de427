/*
 * Checks the theme providers, the colour hooks and the code that reads the mode outside
 * components. The system's colour scheme is simulated: `system` holds its value, `listeners` holds
 * the callbacks to run when it changes, and the `Appearance` mocks connect both to the tested
 * code. AsyncStorage is emptied before each test, so a test that needs a stored preference writes
 * it before it renders.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Appearance, Platform } from 'react-native';

import { useColor, useLightOrDark, useSafeColorSettingV2 } from './colors';
import { ThemeContext } from './Context';
import type { ColorToken } from './palettes';
import { getCurrentTheme, hasOSDarkMode, PREFERENCE_KEY } from './systemMode';
import type { ColorTheme, ThemeMode } from './types';
import { useTheme } from './useTheme';

let system: 'light' | 'dark' | null = 'light';
const listeners = new Set<() => void>();

beforeEach(async () => {
  system = 'light';
  await AsyncStorage.clear();
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => system);
  jest.spyOn(Appearance, 'addChangeListener').mockImplementation((listener) => {
    // The event carries no scheme, so a new mode can only come from the mocked `getColorScheme`.
    const call = () => listener({ colorScheme: null });
    listeners.add(call);
    return { remove: () => listeners.delete(call) } as unknown as ReturnType<typeof Appearance.addChangeListener>;
  });
});
afterEach(() => {
  // Done here and not in the test with fake timers, because a failed expectation would end that
  // test early.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const systemSwitchesTo = (mode: 'light' | 'dark') => {
  // The value must change before the callbacks run, since they may read it at once.
  system = mode;
  for (const call of listeners) call();
};

const renderTheme = (useFendoFF = false) =>
  renderHook(useTheme, {
    wrapper: ({ children }: PropsWithChildren) => (
      <ThemeContext.DefaultProvider useFendoFF={useFendoFF}>{children}</ThemeContext.DefaultProvider>
    ),
  });

test('the stored preference overrides the system, and a new one applies immediately and is stored', async () => {
  // Preferences are stored as JSON, hence the inner quotes.
  await AsyncStorage.setItem(PREFERENCE_KEY, '"always-dark"');
  const { result } = await renderTheme();
  await waitFor(() => expect(result.current.mode).toBe('dark'));

  await act(() => void result.current.setPreference('automatic'));
  // Checked without waiting, because the mode must not depend on the write to storage. The system
  // is light here, so "automatic" differs visibly from the stored "always-dark".
  expect(result.current.mode).toBe('light');
  await waitFor(async () => expect(await AsyncStorage.getItem(PREFERENCE_KEY)).toBe('"automatic"'));
});

test('a preference that can’t be stored still applies', async () => {
  const unhandled = jest.fn();
  process.on('unhandledRejection', unhandled);
  const { result } = await renderTheme();
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await act(() => void result.current.setPreference('always-dark'));
  // Gives a rejected promise that nobody handles enough real time to reach the listener before it
  // is removed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  process.off('unhandledRejection', unhandled);
  expect([result.current.mode, unhandled.mock.calls]).toEqual(['dark', []]);
});

test('several quick system changes switch the mode once, to the final value', async () => {
  await AsyncStorage.setItem(PREFERENCE_KEY, '"automatic"');
  const { result } = await renderTheme();
  await waitFor(() => expect(result.current.preference).toBe('automatic'));
  // Fake timers start only after the stored preference has loaded, so that they control just the
  // delay of the system changes.
  jest.useFakeTimers();
  await act(() => ['dark', 'light', 'dark'].forEach((mode) => systemSwitchesTo(mode as ThemeMode)));
  // The switch is due 200 ms after the changes: at 199 ms the mode is still light, and one more
  // millisecond makes it dark.
  await act(() => jest.advanceTimersByTime(199));
  expect(result.current.mode).toBe('light');
  await act(() => jest.advanceTimersByTime(1));
  expect(result.current.mode).toBe('dark');
});

test('activating the design system resets a previously chosen colour theme', async () => {
  let theme!: ReturnType<typeof useTheme>;
  const Reader = () => {
    theme = useTheme();
    return null;
  };
  // Both renders use the same structure, so the provider keeps its state and sees a changed flag
  // instead of mounting again.
  const tree = (on: boolean) => (
    <ThemeContext.DefaultProvider useFendoFF={on}>
      <Reader />
    </ThemeContext.DefaultProvider>
  );
  const { rerender } = await render(tree(false));
  await act(() => theme.setColorTheme_INTERNAL_ONLY({ type: 'single_color', color: '#F2CB4B' }));
  expect(theme.colors.light.text.primary).toBe('#F2CB4B');
  await rerender(tree(true));
  expect(theme).toMatchObject({ useFendo: true, colorTheme: { type: 'fendo' } });
  expect(theme.colors.light.text.primary).toBe('#282C32');
});

// The rows lie on both sides of the first versions with a dark mode. iOS gives its version as a
// string, Android its API level as a number.
test.each([
  ['ios', '12.4', false],
  ['ios', '13.0', true],
  ['android', 28, false],
  ['android', 29, true],
] as const)('%s %s has a dark mode: %s', (os, version, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  // Replaced together with `Platform.OS`, so that both ways of asking for the platform agree. This
  // mock has no fallback to a `default` choice.
  jest.spyOn(Platform, 'select').mockImplementation((choices) => (choices as Record<string, unknown>)[os]);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never);
  expect(hasOSDarkMode()).toBe(expected);
});

test('non-UI code reads the same mode', async () => {
  // A system without a known scheme counts as light when the preference is automatic.
  system = null;
  await AsyncStorage.setItem(PREFERENCE_KEY, '"automatic"');
  expect(await getCurrentTheme()).toBe('light');
  await AsyncStorage.setItem(PREFERENCE_KEY, '"always-dark"');
  expect(await getCurrentTheme()).toBe('dark');
});

const renderIn = <Result,>(hook: () => Result, mode: ThemeMode, colorParams?: ColorTheme, inverseTheme = false) =>
  renderHook(hook, {
    wrapper: ({ children }: PropsWithChildren) => (
      <ThemeContext.DynamicProvider mode={mode} colorParams={colorParams} inverseTheme={inverseTheme}>
        {children}
      </ThemeContext.DynamicProvider>
    ),
  });

test('colours follow the nearest theme, a given mode and an opacity', async () => {
  const useColors = () => [
    useColor('text.primary'),
    useColor('button.accent', 0.04, 'light'),
    useLightOrDark('l', 'd'),
  ];
  // Without a provider the context's default applies, which is dark. The accent is read in light
  // mode regardless, and its opacity 0.04 becomes 0.04 * 255 = 10.2, rounded to 10, which is "0a"
  // in hex.
  expect((await renderHook(useColors)).result.current).toEqual(['#FFFFFF', '#456BF20a', 'd']);
  // The given mode is dark, but `inverseTheme` turns it into light.
  expect((await renderIn(useColors, 'dark', { type: 'fendo' }, true)).result.current).toEqual([
    '#282C32',
    '#456BF20a',
    'l',
  ]);
  const single = { type: 'single_color', color: '#F2CB4B' } as const;
  const useSingle = () => [useColor('text.onButton.danger'), useColor('transparent')];
  expect((await renderIn(useSingle, 'light', single)).result.current).toEqual(['#F2CB4B', 'transparent']);
});

test('an unknown colour token gives no colour, and the page still renders', async () => {
  // The first part, "nowhere", is missing from the palette, so looking up "to" in it throws. The
  // hook catches that error.
  const { result } = await renderHook(() => useSafeColorSettingV2('nowhere.to.be.found' as ColorToken));
  expect(result.current).toBeUndefined();
});
