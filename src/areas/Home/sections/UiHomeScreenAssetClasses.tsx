import { useMemo, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { AssetClassCard } from './AssetClassCard';
import { SectionTitle } from './SectionTitle';
import { contentOf, type SectionProps } from './types';

const CARD_SIZE = 160;
const CARD_MARGIN = 15;
const MAX_ITEM_PER_ROW = 4;

export const columnsIn = (width: number) =>
  Math.max(1, Math.min(MAX_ITEM_PER_ROW, Math.floor((width + CARD_MARGIN) / (CARD_SIZE + CARD_MARGIN))));

/** Splits the cards into rows of equal length. Empty places fill the last row. */
const inRows = <Item,>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    Array.from({ length: columns }, (__, column) => items[row * columns + column]),
  );

export const UiHomeScreenAssetClasses = ({ section }: SectionProps<'UiHomeScreenAssetClasses'>) => {
  const { title, subtitle, assetClasses } = contentOf(section, section.data?.v1);
  const [columns] = useState(() => columnsIn(Dimensions.get('window').width));
  const rows = useMemo(() => inRows(assetClasses ?? [], columns), [assetClasses, columns]);
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <SectionTitle title={title} subtitle={subtitle} />
      <Spacer.V spacing={4} />
      <View style={styles.grid}>
        {rows.map((row) => (
          <View key={row.map((assetClass) => assetClass?.title).join('/')} style={styles.row}>
            {row.map((assetClass, column) =>
              assetClass ? (
                <AssetClassCard key={assetClass.title} assetClass={assetClass} style={styles.cell} />
              ) : (
                <View key={column} style={styles.cell} />
              ),
            )}
          </View>
        ))}
      </View>
    </VelorPadded>
  );
};

const styles = StyleSheet.create({
  grid: { gap: CARD_MARGIN },
  row: { flexDirection: 'row', gap: CARD_MARGIN },
  // Two cards and a gap are slightly wider than the content of narrow phones.
  cell: { width: CARD_SIZE, height: CARD_SIZE, flexGrow: 1, flexShrink: 1 },
});
