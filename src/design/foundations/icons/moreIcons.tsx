/*
 * Defines a second group of icons, again as exports whose names become keys when the module is
 * imported as a namespace. Paths come from two data modules, so a glyph already present in the
 * first is used from there. Wrappers limit which props some icons accept, and the eye switches
 * between two icons.
 */
import { useLightOrDark } from '../theme/colors';
import { Glyph } from './Glyph';
import { glyphs } from './glyphs.data';
import { moreGlyphs } from './moreGlyphs.data';
import { type ThemedIconProps, themedIcon } from './themedIcon';

// Icons that the first page doesn't need.

const chevronBox = { box: [20, 20], width: 14, height: 20 } as const;

/** Fixed size; black in light mode and white in dark mode. */
const fixedIcon = (path: string, height = 24) =>
  function FixedIcon() {
    // Read on render, so the icon changes colour with the mode although its path and box were
    // bound at load.
    return <Glyph path={path} box={[24, height]} fill={useLightOrDark('black', 'white')} />;
  };

const CalendarIcon = themedIcon(glyphs['calendar-blank'], 'icon.secondary', { box: [20, 20] });
/**
 * The wrapper drops whatever a caller passes; size and colour stay as bound above.
 */
export const Calendar = () => <CalendarIcon />;

const PhoneIcon = themedIcon(moreGlyphs.phone, 'icon.primary', { box: [17, 18] });
/**
 * A given size is ignored on purpose of the tests: 20 by 20 still yields 17 by 18.
 */
export const Phone = ({ fill, colorSetting }: ThemedIconProps) => <PhoneIcon fill={fill} colorSetting={colorSetting} />;

const OpenEye = themedIcon(moreGlyphs.eye, 'icon.primary', { accessibilityLabel: 'Hide' });
/**
 * Exported as an icon of its own and also used by Eye as the closed state, so a change here
 * affects both.
 */
export const EyeClose = themedIcon(moreGlyphs['eye-slash'], 'icon.primary', { accessibilityLabel: 'Show' });
/**
 * A missing isEyeOpen counts as closed. The labels give the action, so the closed eye is announced
 * as 'Show'.
 */
export const Eye = ({ isEyeOpen, ...props }: ThemedIconProps & { isEyeOpen?: boolean }) =>
  isEyeOpen ? <OpenEye {...props} /> : <EyeClose {...props} />;

export const Add = themedIcon(moreGlyphs.plus);
export const AlertCircle = themedIcon(moreGlyphs['warning-circle']);
export const ArrowBack = themedIcon(moreGlyphs['arrow-left']);
export const ArrowForward = themedIcon(moreGlyphs['arrow-right']);
export const Bank = themedIcon(moreGlyphs.bank);
export const CashStack = themedIcon(moreGlyphs.money);
export const CheckmarkCircle = themedIcon(moreGlyphs['check-circle/fill']);
/**
 * There is no separate path for down or up: both turn the right caret, by 90 and 270. The options
 * are defaults, as a height of 8 from a caller gives 14 by 8.
 */
export const ChevronDown = themedIcon(glyphs['caret-right'], 'icon.secondary', { ...chevronBox, turn: 90 });
export const ChevronUp = themedIcon(glyphs['caret-right'], 'icon.secondary', { ...chevronBox, turn: 270 });
export const Deposit = themedIcon(moreGlyphs['arrow-line-down']);
export const Dollar = themedIcon(moreGlyphs['currency-dollar']);
export const Expand = themedIcon(moreGlyphs['arrows-out-simple']);
export const History = themedIcon(glyphs['clock-counter-clockwise']);
export const Invest = themedIcon(moreGlyphs['chart-line-up']);
export const Lock = themedIcon(moreGlyphs['lock-simple'], 'icon.primary', { accessibilityLabel: 'Locked' });
/**
 * The second argument is the box height, 25 here, while the width is 24 for each fixed icon.
 */
export const Pause = fixedIcon(moreGlyphs.pause, 25);
export const Pencil = fixedIcon(moreGlyphs['pencil-simple']);
export const Play = themedIcon(moreGlyphs.play);
export const Recurring = themedIcon(moreGlyphs.repeat);
export const RefreshRollover = themedIcon(glyphs['arrows-clockwise']);
export const Skip = fixedIcon(moreGlyphs['skip-forward']);
export const StarsAccent = themedIcon(moreGlyphs['sparkle/fill']);
export const ThumbsDown = themedIcon(moreGlyphs['thumbs-down']);
export const ThumbsDownFilled = themedIcon(moreGlyphs['thumbs-down/fill']);
export const ThumbsUp = themedIcon(moreGlyphs['thumbs-up']);
export const ThumbsUpFilled = themedIcon(moreGlyphs['thumbs-up/fill']);
export const Tweak = themedIcon(moreGlyphs['sliders-horizontal']);
export const Withdraw = themedIcon(moreGlyphs['arrow-line-up']);
