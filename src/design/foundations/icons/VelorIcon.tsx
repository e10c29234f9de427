import { useColor, useLightOrDark } from '../theme/colors';
import type { ColorToken } from '../theme/palettes';
import { CheckmarkSvg, FilledCircleCheckmark, RadioView } from './Checkmark';
import { AccentShieldCheckSvg, ShareBoxUpSvg, SortArrowDownSvg, SortArrowUpSvg } from './drawnIcons';
import { Glyph, type GlyphName, type GlyphProps, type IconProps } from './Glyph';

type VelorIconProps = IconProps & { colorSetting?: ColorToken };
type Defaults = Partial<Pick<GlyphProps, 'box' | 'turn' | 'width' | 'height' | 'accessibilityLabel'>>;

/** An icon that takes its colour from the theme unless its caller gives a `fill`. */
const icon = (glyph: GlyphName, token: ColorToken = 'icon.primary', defaults: Defaults = {}) =>
  function NamedIcon({ fill, colorSetting, ...props }: VelorIconProps) {
    const color = useColor(colorSetting || token);
    return <Glyph glyph={glyph} {...defaults} {...props} fill={fill || color} />;
  };

const chevronBox = { box: [20, 20], width: 14, height: 20 } as const;

export const ArrowDownSvg = icon('arrow-down', 'icon.primary', { box: [16, 16] });
export const ArrowUpSvg = icon('arrow-up', 'icon.primary', { box: [16, 16] });
export const ChevronDownSvg = icon('caret-right', 'icon.secondary', { ...chevronBox, turn: 90 });
export const ChevronLeftSvg = icon('caret-left', 'icon.secondary', { width: 20, height: 20 });
export const ChevronRightSvg = icon('caret-right', 'icon.secondary', chevronBox);
export const ChevronUpSvg = icon('caret-right', 'icon.secondary', { ...chevronBox, turn: 270 });
export const InformationCircle = icon('info', 'text.tertiary', { accessibilityLabel: 'More information' });
export const LockSvg = icon('lock-simple', 'icon.primary', { accessibilityLabel: 'Locked' });

const CalendarIcon = icon('calendar-blank', 'icon.secondary', { box: [20, 20] });
export const CalendarSvg = () => <CalendarIcon />;

const PhoneIcon = icon('phone', 'icon.primary', { box: [17, 18] });
export const PhoneSvg = ({ fill, colorSetting }: VelorIconProps) => (
  <PhoneIcon fill={fill} colorSetting={colorSetting} />
);

/** Always the same size, black on light and white on dark. */
const fixedIcon = (glyph: GlyphName, height = 24) =>
  function FixedIcon() {
    return <Glyph glyph={glyph} box={[24, height]} fill={useLightOrDark('black', 'white')} />;
  };

export const PauseSvg = fixedIcon('pause', 25);
export const PencilSvg = fixedIcon('pencil-simple');
export const SkipSvg = fixedIcon('skip-forward');

const OpenEye = icon('eye', 'icon.primary', { accessibilityLabel: 'Hide' });
const ClosedEye = icon('eye-slash', 'icon.primary', { accessibilityLabel: 'Show' });
const EyeSvg = ({ isEyeOpen, ...props }: VelorIconProps & { isEyeOpen?: boolean }) =>
  isEyeOpen ? <OpenEye {...props} /> : <ClosedEye {...props} />;

export const VelorIcon = {
  AccentShieldCheck: AccentShieldCheckSvg,
  Account: icon('user'),
  ActivityBell: icon('bell'),
  Add: icon('plus'),
  AddCircle: icon('plus-circle'),
  AlertCircle: icon('warning-circle'),
  AlertTriangle: icon('warning'),
  ArrowBack: icon('arrow-left'),
  ArrowDown: ArrowDownSvg,
  ArrowForward: icon('arrow-right'),
  ArrowUp: ArrowUpSvg,
  Bank: icon('bank'),
  Calendar: CalendarSvg,
  CashStack: icon('money'),
  Checkmark: CheckmarkSvg,
  CheckmarkCircle: icon('check-circle/fill'),
  ChevronDown: ChevronDownSvg,
  ChevronLeft: ChevronLeftSvg,
  ChevronRight: ChevronRightSvg,
  ChevronUp: ChevronUpSvg,
  Close: icon('x', 'icon.primary', { accessibilityLabel: 'Close' }),
  Deposit: icon('arrow-line-down'),
  Dollar: icon('currency-dollar'),
  Expand: icon('arrows-out-simple'),
  Eye: EyeSvg,
  EyeClose: ClosedEye,
  FilledCircleCheckmark,
  Filter: icon('funnel-simple'),
  History: icon('clock-counter-clockwise'),
  Home: icon('house'),
  Inbox: icon('tray'),
  InformationCircle,
  Invest: icon('chart-line-up'),
  Lock: LockSvg,
  Pause: PauseSvg,
  PendingTransaction: icon('clock'),
  Pencil: PencilSvg,
  Phone: PhoneSvg,
  Play: icon('play'),
  PlayCircle: icon('play-circle'),
  Radio: RadioView,
  Recurring: icon('repeat'),
  RefreshRollover: icon('arrows-clockwise'),
  Rewards: icon('gift'),
  ShareBoxUp: ShareBoxUpSvg,
  Skip: SkipSvg,
  SortArrowDown: SortArrowDownSvg,
  SortArrowUp: SortArrowUpSvg,
  StarsAccent: icon('sparkle/fill'),
  SupportChat: icon('chat-circle-dots'),
  ThumbsDown: icon('thumbs-down'),
  ThumbsDownFilled: icon('thumbs-down/fill'),
  ThumbsUp: icon('thumbs-up'),
  ThumbsUpFilled: icon('thumbs-up/fill'),
  Transfer: icon('arrows-left-right'),
  Tweak: icon('sliders-horizontal'),
  Withdraw: icon('arrow-line-up'),
};
