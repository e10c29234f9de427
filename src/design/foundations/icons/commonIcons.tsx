/*
 * Defines a first group of icons as separate exports, so that a namespace import can turn them
 * into a lookup object with the export names as keys. Most bind a glyph path to a default colour
 * token and size; the share icon is drawn from its own strokes.
 */
import { Path, type PathProps } from 'react-native-svg';

import { useColor } from '../theme/colors';
import type { ColorToken } from '../theme/palettes';
import { Drawing, type IconProps } from './Glyph';
import { glyphs } from './glyphs.data';
import { themedIcon } from './themedIcon';

// Icons that the first page needs.

export const Account = themedIcon(glyphs.user);
export const ActivityBell = themedIcon(glyphs.bell);
export const AddCircle = themedIcon(glyphs['plus-circle']);
export const AlertTriangle = themedIcon(glyphs.warning);
export const ArrowDown = themedIcon(glyphs['arrow-down'], 'icon.primary', { box: [16, 16] });
export const ArrowUp = themedIcon(glyphs['arrow-up'], 'icon.primary', { box: [16, 16] });
export const ChevronLeft = themedIcon(glyphs['caret-left'], 'icon.secondary', { width: 20, height: 20 });
/**
 * Box and size differ: the icon measures 14 by 20 although its box is 20 square.
 */
export const ChevronRight = themedIcon(glyphs['caret-right'], 'icon.secondary', {
  box: [20, 20],
  width: 14,
  height: 20,
});
/**
 * The label is also the button's accessible name once onPress is given; the tests find it that
 * way.
 */
export const Close = themedIcon(glyphs.x, 'icon.primary', { accessibilityLabel: 'Close' });
export const Filter = themedIcon(glyphs['funnel-simple']);
export const Home = themedIcon(glyphs.house);
export const Inbox = themedIcon(glyphs.tray);
export const InformationCircle = themedIcon(glyphs.info, 'text.tertiary', { accessibilityLabel: 'More information' });
export const PendingTransaction = themedIcon(glyphs.clock);
export const PlayCircle = themedIcon(glyphs['play-circle']);
export const Rewards = themedIcon(glyphs.gift);
export const SupportChat = themedIcon(glyphs['chat-circle-dots']);
export const Transfer = themedIcon(glyphs['arrows-left-right']);

/** Consists of lines only, which take the `fill` colour. */
export const ShareBoxUp = ({ colorSetting, fill, ...props }: IconProps & { colorSetting?: ColorToken }) => {
  // The hook needs a token on every render, so the default is looked up even when fill will
  // replace it.
  const color = useColor(colorSetting || 'text.onButton.primary');
  // An explicit colorSetting beats fill, and fill beats the default token. With fill 'red' alone
  // the lines are red; with colorSetting as well, they take the theme colour.
  const line: PathProps = {
    stroke: colorSetting ? color : fill || color,
    strokeWidth: 1.5,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  };
  // The box outline is open at the top from x 5 to 13, and the arrow's shaft passes through that
  // gap at x 9.
  return (
    <Drawing width={18} height={20} viewBox="0 0 18 20" accessibilityLabel="Share" {...props}>
      <Path
        {...line}
        d="M5 7.5H3.5A1.5 1.5 0 0 0 2 9V17.5A1.5 1.5 0 0 0 3.5 19H14.5A1.5 1.5 0 0 0 16 17.5V9A1.5 1.5 0 0 0 14.5 7.5H13"
      />
      <Path {...line} d="M9 13V1M5.5 4.5L9 1L12.5 4.5" />
    </Drawing>
  );
};
