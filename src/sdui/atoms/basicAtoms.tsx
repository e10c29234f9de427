/*
 * Holds the simple atoms: line, gap, button and pressable row. Sizes from the service come in
 * points and are converted to the grid units that the design components take. Presses go to the
 * handler from useHandleUiAction together with the atom's own action.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '../../design/foundations/layout/Layout';
import { GRID_VALUE, Spacer } from '../../design/foundations/layout/Spacer';
import { Divider } from '../../design/widgets/basics/Divider';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { ListItemIcon } from '../../design/widgets/list/cellParts';
import { useHandleUiAction } from '../uiAction/uiAction';
import { AtomImage } from './AtomImage';
import { AtomText } from './AtomText';
import type { AtomProps } from './types';

const DEFAULT_GAP = 20;
const ICON_WIDTH = 24;

/** Gaps are rounded down to whole grid units. */
const inUnits = (points: number) => Math.floor(points / GRID_VALUE);

/**
 * A missing size means no spacing here, unlike in AtomSpacer.
 */
export const AtomBreakline = ({ section }: AtomProps<'AtomBreakline'>) => (
  <Divider verticalSpacing={inUnits(section.sizePx ?? 0)} />
);

/**
 * A missing size gives 20 points, but an explicit 0 stays 0. A size below one grid unit is rounded
 * down to no gap.
 */
export const AtomSpacer = ({ section: { sizePx, isHorizontal } }: AtomProps<'AtomSpacer'>) => {
  const Gap = isHorizontal ? Spacer.H : Spacer.V;
  return <Gap spacing={inUnits(sizePx ?? DEFAULT_GAP)} />;
};

export const AtomCTA = ({ section: { labeledAction } }: AtomProps<'AtomCTA'>) => {
  // Called before the early return, since hooks must run in the same order on every render.
  const handleUiAction = useHandleUiAction();
  const action = labeledAction?.action;
  if (!action) return null;
  return <VDLButton variant="primary" text={labeledAction.text ?? ''} onPress={() => handleUiAction(action)} />;
};

/**
 * AtomImage fills its parent's width, so the icon needs a column of fixed width: its maxWidth, say
 * 40, or 24 if that is missing or 0. The text takes the remaining space and pushes the trailing
 * icon to the end.
 */
export const PressableIconRow = ({ section: { action, icon, atomText } }: AtomProps<'AtomRow_PressableIconRow'>) => {
  const handleUiAction = useHandleUiAction();
  return (
    <Row onPress={() => handleUiAction(action)}>
      {icon && (
        <>
          <View style={{ width: icon.maxWidth || ICON_WIDTH }}>
            <AtomImage section={icon} />
          </View>
          <Spacer.H spacing={3} />
        </>
      )}
      <View style={styles.text}>{atomText && <AtomText section={atomText} />}</View>
      <ListItemIcon />
    </Row>
  );
};

const styles = StyleSheet.create({ text: { flex: 1 } });
