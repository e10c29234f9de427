/*
 * Builds the named icon set, mostly by handing a glyph name, a colour token and size options to
 * themedIcon. Icons that need a fixed size, a fixed colour or a choice between two glyphs get
 * small wrappers first. The components are created once, when the module loads, while colours that
 * depend on the theme are read on render.
 */
import { useLightOrDark } from '../theme/colors';
import { CheckmarkSvg, FilledCircleCheckmark, RadioView } from './Checkmark';
import { AccentShieldCheckSvg, ShareBoxUpSvg, SortArrowDownSvg, SortArrowUpSvg } from './drawnIcons';
import { Glyph } from './Glyph';
import { type GlyphName, glyphs } from './glyphs.data';
import { type ThemedIconProps, themedIcon } from './themedIcon';

/**
 * The layout box is square but the icon is 14 wide by 20 high; the right, down and up chevrons
 * share these numbers.
 */
const chevronBox = { box: [20, 20], width: 14, height: 20 } as const;

export const ArrowDownSvg = themedIcon('arrow-down', 'icon.primary', { box: [16, 16] });
export const ArrowUpSvg = themedIcon('arrow-up', 'icon.primary', { box: [16, 16] });
/**
 * Reuses the right-pointing caret: a turn of 90 points it down, and 270 points it up.
 */
export const ChevronDownSvg = themedIcon('caret-right', 'icon.secondary', { ...chevronBox, turn: 90 });
export const ChevronLeftSvg = themedIcon('caret-left', 'icon.secondary', { width: 20, height: 20 });
export const ChevronRightSvg = themedIcon('caret-right', 'icon.secondary', chevronBox);
export const ChevronUpSvg = themedIcon('caret-right', 'icon.secondary', { ...chevronBox, turn: 270 });
export const InformationCircle = themedIcon('info', 'text.tertiary', { accessibilityLabel: 'More information' });
export const LockSvg = themedIcon('lock-simple', 'icon.primary', { accessibilityLabel: 'Locked' });

const CalendarIcon = themedIcon('calendar-blank', 'icon.secondary', { box: [20, 20] });
/**
 * Takes no props, so callers can't change its size or colour.
 */
export const CalendarSvg = () => <CalendarIcon />;

const PhoneIcon = themedIcon('phone', 'icon.primary', { box: [17, 18] });
/**
 * Only the two colour props are passed on. A width, height or onPress given by a caller has no
 * effect.
 */
export const PhoneSvg = ({ fill, colorSetting }: ThemedIconProps) => (
  <PhoneIcon fill={fill} colorSetting={colorSetting} />
);

/** Always the same size, black on light and white on dark. */
const fixedIcon = (glyph: GlyphName, height = 24) =>
  function FixedIcon() {
    // The hook is called inside the returned component, not in the factory, so the colour follows
    // the mode.
    return <Glyph path={glyphs[glyph]} box={[24, height]} fill={useLightOrDark('black', 'white')} />;
  };

/**
 * Has a box of 24 by 25, one unit higher than the default.
 */
export const PauseSvg = fixedIcon('pause', 25);
export const PencilSvg = fixedIcon('pencil-simple');
export const SkipSvg = fixedIcon('skip-forward');

/**
 * The label names what a press would do, not the present state: an open eye offers to hide.
 */
const OpenEye = themedIcon('eye', 'icon.primary', { accessibilityLabel: 'Hide' });
const ClosedEye = themedIcon('eye-slash', 'icon.primary', { accessibilityLabel: 'Show' });
/**
 * Without isEyeOpen the closed eye is shown. The flag is removed before the other props are passed
 * on.
 */
const EyeSvg = ({ isEyeOpen, ...props }: ThemedIconProps & { isEyeOpen?: boolean }) =>
  isEyeOpen ? <OpenEye {...props} /> : <ClosedEye {...props} />;

/**
 * Keys are the public names of the icons and often differ from the glyph names, as with Rewards
 * and 'gift'.
 */
export const VelorIcon = {
  AccentShieldCheck: AccentShieldCheckSvg,
  Account: themedIcon('user'),
  ActivityBell: themedIcon('bell'),
  Add: themedIcon('plus'),
  AddCircle: themedIcon('plus-circle'),
  AlertCircle: themedIcon('warning-circle'),
  AlertTriangle: themedIcon('warning'),
  ArrowBack: themedIcon('arrow-left'),
  ArrowDown: ArrowDownSvg,
  ArrowForward: themedIcon('arrow-right'),
  ArrowUp: ArrowUpSvg,
  Bank: themedIcon('bank'),
  Calendar: CalendarSvg,
  CashStack: themedIcon('money'),
  Checkmark: CheckmarkSvg,
  CheckmarkCircle: themedIcon('check-circle/fill'),
  ChevronDown: ChevronDownSvg,
  ChevronLeft: ChevronLeftSvg,
  ChevronRight: ChevronRightSvg,
  ChevronUp: ChevronUpSvg,
  Close: themedIcon('x', 'icon.primary', { accessibilityLabel: 'Close' }),
  Deposit: themedIcon('arrow-line-down'),
  Dollar: themedIcon('currency-dollar'),
  Expand: themedIcon('arrows-out-simple'),
  Eye: EyeSvg,
  EyeClose: ClosedEye,
  FilledCircleCheckmark,
  Filter: themedIcon('funnel-simple'),
  History: themedIcon('clock-counter-clockwise'),
  Home: themedIcon('house'),
  Inbox: themedIcon('tray'),
  InformationCircle,
  Invest: themedIcon('chart-line-up'),
  Lock: LockSvg,
  Pause: PauseSvg,
  PendingTransaction: themedIcon('clock'),
  Pencil: PencilSvg,
  Phone: PhoneSvg,
  Play: themedIcon('play'),
  PlayCircle: themedIcon('play-circle'),
  Radio: RadioView,
  Recurring: themedIcon('repeat'),
  RefreshRollover: themedIcon('arrows-clockwise'),
  Rewards: themedIcon('gift'),
  ShareBoxUp: ShareBoxUpSvg,
  Skip: SkipSvg,
  SortArrowDown: SortArrowDownSvg,
  SortArrowUp: SortArrowUpSvg,
  StarsAccent: themedIcon('sparkle/fill'),
  SupportChat: themedIcon('chat-circle-dots'),
  ThumbsDown: themedIcon('thumbs-down'),
  ThumbsDownFilled: themedIcon('thumbs-down/fill'),
  ThumbsUp: themedIcon('thumbs-up'),
  ThumbsUpFilled: themedIcon('thumbs-up/fill'),
  Transfer: themedIcon('arrows-left-right'),
  Tweak: themedIcon('sliders-horizontal'),
  Withdraw: themedIcon('arrow-line-up'),
};
