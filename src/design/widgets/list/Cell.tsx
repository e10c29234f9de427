import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Column, Row } from '../../foundations/layout/Layout';
import { VelorPressable } from '../../foundations/layout/Pressable';
import { Spacer } from '../../foundations/layout/Spacer';
import { VelorText } from '../../foundations/text/Text';
import type { ColorToken } from '../../foundations/theme/palettes';

type BaseProps = PropsWithChildren<{ minHeight?: number; paddingVertical?: number; style?: StyleProp<ViewStyle> }>;

export const ListItemBase = memo(({ children, minHeight = 48, paddingVertical = 10, style }: BaseProps) => (
  <Column style={[{ paddingVertical, minHeight }, style]}>{children}</Column>
));

export const ListHeader = memo(({ children }: PropsWithChildren) => (
  <>
    <Row>{children}</Row>
    <Spacer.V spacing={1} />
  </>
));

export const ListContent = memo(({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[styles.content, style]}>{children}</View>
));

export const ListFooter = memo(({ children, topSpacing = 6 }: PropsWithChildren<{ topSpacing?: number }>) => (
  <>
    <Spacer.V spacing={topSpacing} />
    <Row>{children}</Row>
  </>
));

type CellProps = BaseProps & {
  overline?: string;
  overlineColor?: ColorToken;
  justifyContent?: ViewStyle['justifyContent'];
};

/** Base row: optional caption above, content spread to both edges. */
export const Cell = memo(
  ({ overline, overlineColor = 'states.selected', justifyContent, children, style, ...base }: CellProps) => (
    <ListItemBase {...base} style={[{ justifyContent }, style]}>
      {overline ? (
        <ListHeader>
          <VelorText.Overline color={overlineColor}>{overline}</VelorText.Overline>
        </ListHeader>
      ) : null}
      <ListContent>{children}</ListContent>
    </ListItemBase>
  ),
);

type ListCellProps = Omit<BaseProps, 'style'> & { flex?: number };

/** A column in a grid. */
export const ListCell = memo(({ flex = 1, ...base }: ListCellProps) => (
  <ListItemBase {...base} style={[styles.cell, { flex }]} />
));

export const PressableListCell = VelorPressable(ListCell);

type ListRowProps = Omit<CellProps, 'style'> & { rowStyle?: StyleProp<ViewStyle> };

export const ListRow = memo(({ justifyContent = 'center', rowStyle, ...cell }: ListRowProps) => (
  <Cell {...cell} justifyContent={justifyContent} style={rowStyle} />
));

const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    maxWidth: '100%',
  },
  cell: { justifyContent: 'center', alignItems: 'flex-start' },
});
