/*
 * Builds nested palettes from the flat token table and looks colours up in them. Each row of the
 * table holds four colours, light and dark for the older design and then for Fendo, and each
 * palette takes two of these columns. A dotted token is both the key in the table and the path
 * through the tree.
 */
import { tokens } from './tokens.data';
import type { ThemeMode } from './types';

export type ColorToken = keyof typeof tokens;

type Head<Path extends string> = Path extends `${infer First}.${string}` ? First : Path;
type Tail<Path extends string, First extends string> = Path extends `${First}.${infer Rest}` ? Rest : never;
type Tree<Path extends string> = {
  /**
   * A path without a dot has no tail, which gives `never` and marks a colour. The brackets stop
   * `never` from distributing, which would make the whole result `never`.
   */
  [First in Head<Path>]: [Tail<Path, First>] extends [never] ? string : Tree<Tail<Path, First>>;
};

export type Palette = Record<ThemeMode, Tree<ColorToken>>;

interface Branch {
  [name: string]: string | Branch;
}

const growTree = (colorOf: (token: ColorToken) => string) => {
  const tree: Branch = {};
  for (const token of Object.keys(tokens) as ColorToken[]) {
    const groups = token.split('.');
    const leaf = groups.pop()!;
    // Creates missing groups on the way: "text.onButton.danger" walks through `text` and
    // `onButton`, then sets `danger`. A token must therefore not also be the group of another.
    const branch = groups.reduce((parent, group) => (parent[group] ??= {}) as Branch, tree);
    branch[leaf] = colorOf(token);
  }
  return tree as Tree<ColorToken>;
};

export const vdlColors_DEPRECATED: Palette = {
  light: growTree((token) => tokens[token][0]),
  dark: growTree((token) => tokens[token][1]),
};

export const fendoColors: Palette = {
  light: growTree((token) => tokens[token][2]),
  dark: growTree((token) => tokens[token][3]),
};

export const getSingleColorTheme = (color: string): Palette => {
  const tree = growTree((token) => (token === 'transparent' ? token : color));
  // Both modes share one tree.
  return { light: tree, dark: tree };
};

export const singleColor = getSingleColorTheme('#F2CB4B');

/** Without a leading zero: 0.04 gives "a". */
export const getHexOpacityFromNumber = (opacity: number) => Math.round(opacity * 255).toString(16);

export const withHexOpacity = (color: string, opacity?: number) =>
  opacity === undefined ? color : color + getHexOpacityFromNumber(opacity).padStart(2, '0');

/** For non-UI code. Components use `useColor`. */
export const getThemedColor_PREFER_THE_HOOK = (
  token: ColorToken,
  mode: ThemeMode,
  palette = vdlColors_DEPRECATED,
  opacity?: number,
) => {
  const found = token.split('.').reduce<Branch | string>((branch, name) => (branch as Branch)[name]!, palette[mode]);
  return found && withHexOpacity(found as string, opacity);
};
