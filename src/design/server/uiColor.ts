import { throwErrorSafe } from '../../core/reporting/errors';
import { graphql } from '../../graphql/generated/typed';
import type { ThemeMode } from '../foundations/theme/types';
import { useTheme } from '../foundations/theme/useTheme';

export const UiColor_Fragment = graphql(`
  fragment UiColor_Fragment on UiColor {
    ... on UiColorLightDark {
      light
      dark
    }
    ... on UiColorDefault {
      default
    }
  }
`);

/** A value from the service: one for both theme modes, or one for each. */
export type ByMode<Value> = { default?: Value | null; light?: Value | null; dark?: Value | null };

/** Value for a theme mode; undefined if the object has no themed fields. */
export const valueForMode = <Value>(value: ByMode<Value>, mode: ThemeMode) => {
  if ('default' in value) return { value: value.default };
  if ('dark' in value && 'light' in value) return { value: value[mode] };
  return undefined;
};

export const getColorProps = (color: ByMode<string>, mode: ThemeMode) => {
  const found = valueForMode(color, mode);
  if (!found) throwErrorSafe(new Error('Incorrect color value'));
  return found?.value ?? undefined;
};

export const useUiColor = (color: ByMode<string>) => {
  const { mode } = useTheme();
  const found = getColorProps(color, mode);
  if (!found) throw new Error('Incorrect color Value');
  return found;
};
