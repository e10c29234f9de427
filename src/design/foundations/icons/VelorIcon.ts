/*
 * Joins two icon modules and some separately drawn icons into one object; an entry listed below
 * the spreads wins over a spread namesake.
 */
import { CheckmarkSvg, FilledCircleCheckmark, RadioView } from './Checkmark';
import * as commonIcons from './commonIcons';
import { AccentShieldCheckSvg, SortArrowDownSvg, SortArrowUpSvg } from './drawnIcons';
import * as moreIcons from './moreIcons';

export const VelorIcon = {
  ...commonIcons,
  ...moreIcons,
  AccentShieldCheck: AccentShieldCheckSvg,
  Checkmark: CheckmarkSvg,
  FilledCircleCheckmark,
  Radio: RadioView,
  SortArrowDown: SortArrowDownSvg,
  SortArrowUp: SortArrowUpSvg,
};
