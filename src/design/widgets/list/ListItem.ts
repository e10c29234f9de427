import { memo } from 'react';

import { VelorPressable } from '../../foundations/layout/Pressable';
import { Badgable } from '../badges/Badge';
import { ListRow } from './Cell';
import { ListDivider } from './List';
import { SelectableRow, SwitchRow, TriggerRow } from './rows/choiceRows';
import { DetailRow, DetailWithFormattingRow, DetailWithInfoDrawerRow, DetailWithInfoRow } from './rows/detailRows';
import { GridFull, GridItem, GridRow } from './rows/gridRows';
import {
  AccordionRow,
  AvatarRow,
  BulletRow,
  CheckRow,
  InfoPressRow,
  InfoRow,
  NumberedRow,
  OverlineRow,
  PencilRow,
  TextRow,
} from './rows/textRows';
import { BarPerformanceRow, BasicRow, MoneyRow, PerformanceRow } from './rows/valueRows';

/** Places the dot to the left of the chevron. */
const besideChevron = { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' } as const;

/** Rows for a `List`. Most become pressable with an `onPress`. */
export const ListItem = {
  Text: Badgable(VelorPressable(TextRow), besideChevron, { marginRight: 28 }),
  Accordion: memo(AccordionRow),
  Avatar: VelorPressable(AvatarRow),
  Basic: VelorPressable(BasicRow),
  Money: VelorPressable(MoneyRow),
  Numbered: VelorPressable(NumberedRow),
  Overline: VelorPressable(OverlineRow),
  Performance: VelorPressable(PerformanceRow),
  BarPerformance: memo(BarPerformanceRow),
  Bullet: memo(BulletRow),
  Detail: memo(DetailRow),
  DetailWithFormatting: memo(DetailWithFormattingRow),
  DetailWithInfo: memo(DetailWithInfoRow),
  DetailWithInfoDrawer: memo(DetailWithInfoDrawerRow),
  Divider: ListDivider,
  GridFull: memo(GridFull),
  GridRow: memo(GridRow),
  GridItem: memo(GridItem),
  Info: memo(InfoRow),
  InfoPress: memo(InfoPressRow),
  Pencil: VelorPressable(PencilRow),
  Switch: memo(SwitchRow),
  Check: VelorPressable(CheckRow),
  Selectable: memo(SelectableRow),
  Trigger: VelorPressable(TriggerRow),
  PressableRow: VelorPressable(ListRow),
};
