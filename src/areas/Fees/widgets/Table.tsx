import { Fragment, type ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Border } from './Border';

type Header = { value: string; key: string; style: StyleProp<ViewStyle> };
type Cell<Value> = { value: Value; key: string; style: StyleProp<ViewStyle>; rowIndex: number };

type Column<Row> = {
  [Key in keyof Row & string]: {
    /** Field of the row shown in this column. */
    key: Key;
    label: string;
    width: DimensionValue;
    renderHeader?: (header: Header) => ReactNode;
    renderCell?: (cell: Cell<Row[Key]>) => ReactNode;
  };
}[keyof Row & string];

type TableProps<Row> = {
  columns: Column<Row>[];
  rows: readonly Row[];
  keyExtractor: (row: Row) => string;
  showDividers?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Table = <Row extends object>({
  columns,
  rows,
  keyExtractor,
  showDividers = false,
  style,
}: TableProps<Row>) => {
  const borderColor = useColor('surface.divider');
  return (
    <Border role="table" style={style}>
      <View role="row" style={styles.row}>
        {columns.map(({ key, label, width, renderHeader }) => {
          const header = { value: label, key: `header-${key}`, style: { width } };
          return (
            <Fragment key={header.key}>
              {renderHeader?.(header) ?? (
                <View role="columnheader" style={header.style}>
                  <VelorText.SubtitleTwo>{label}</VelorText.SubtitleTwo>
                </View>
              )}
            </Fragment>
          );
        })}
      </View>
      {rows.map((row, rowIndex) => {
        const isDivided = showDividers && rowIndex < rows.length - 1;
        return (
          // Two rows can have the same text.
          <View
            key={`${rowIndex} ${keyExtractor(row)}`}
            role="row"
            style={[styles.row, isDivided && { borderBottomWidth: 1, borderColor }]}
          >
            {columns.map(({ key, width, renderCell }) => {
              const cell = {
                value: row[key],
                key: `${key}-${keyExtractor(row)}`,
                style: [{ width }, styles.cell],
                rowIndex,
              };
              return (
                <Fragment key={cell.key}>
                  {(renderCell as ((cell: Cell<unknown>) => ReactNode) | undefined)?.(cell) ?? (
                    <View role="cell" style={cell.style}>
                      <VelorText.BodyTwo>{row[key] as ReactNode}</VelorText.BodyTwo>
                    </View>
                  )}
                </Fragment>
              );
            })}
          </View>
        );
      })}
    </Border>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { paddingVertical: 12 } });
