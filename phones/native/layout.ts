import { current, parentOf, type View } from './views.ts';

export const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const insets = { top: 47, left: 0, right: 0, bottom: 34 };
const LINE = 20;

const heights = new WeakMap<View, number>();

const measure = ({ family, props, children }: View) => {
  const { height, minHeight = 0, flex, flexDirection, position, display } = props;
  if (display === 'none') return 0;
  if (typeof height === 'number') return height;
  if (flex > 0 || position === 'absolute' || family.view.endsWith('ScrollView'))
    return Math.max(minHeight, screen.height);
  if (/^RCT(Paragraph|Text)$/.test(family.view)) return Math.max(minHeight, LINE);
  const inside = children.filter((child) => child.props.position !== 'absolute').map(heightOf);
  const content = flexDirection?.startsWith('row')
    ? Math.max(0, ...inside)
    : inside.reduce((sum, each) => sum + each, 0);
  return Math.max(minHeight, content);
};

/** Estimates the height from the content: enough for lists to know how many rows fit. */
const heightOf = (view: View): number => {
  const known = heights.get(view) ?? measure(view);
  heights.set(view, known);
  return known;
};

/** Estimated frame of a view. The default width is that of the screen. */
export const frameOf = (view: View) => {
  const newest = current(view);
  const siblings = parentOf(newest)?.children ?? [];
  const above = siblings.slice(0, Math.max(0, siblings.indexOf(newest)));
  const { width } = newest.props;
  return {
    x: 0,
    y: above.reduce((sum, each) => sum + heightOf(each), 0),
    width: typeof width === 'number' ? width : screen.width,
    height: heightOf(newest),
  };
};
