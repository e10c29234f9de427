/*
 * Lays out atoms that hold other atoms: rows, square tiles and pairs of tiles. The nested atoms
 * are drawn by the AtomList passed in, which is ServerAtomRenderer, so they are treated like those
 * at the top level. What this code adds is the width and height that each child may take.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Row } from '../../design/foundations/layout/Layout';
import { SduiImageBackground } from '../../design/server/SduiImage';
import type { AtomProps, Atoms, TileAtom, WithAtoms } from './types';

const DEFAULT_ROW_HEIGHT = 300;

/** Images and buttons fill their container, so each needs a width. Texts have their own. */
const cellStyle = (atom: NonNullable<Atoms>[number]): ViewStyle => {
  if (atom?.__typename === 'AtomText') return { flexShrink: 1 };
  if (atom?.__typename === 'AtomSpacer') return {};
  // An image with a maxWidth of 40 gets a cell of 40 points that may still shrink in a tight row.
  if (atom?.__typename === 'AtomImage' && atom.maxWidth) return { width: atom.maxWidth, flexShrink: 1 };
  // What is left shares the free space equally, for instance two images without a maxWidth.
  return { flex: 1 };
};

export const AtomRow = ({ section: { atoms, justifyContent }, AtomList }: AtomProps<'AtomRow'> & WithAtoms) => {
  const rows = { CENTER: Row.JustifyCenter, SPACE_BETWEEN: Row.SpaceBetween };
  // A missing value means SPACE_BETWEEN, while a value that the table lacks falls back to the
  // plain Row.
  const Justified = rows[justifyContent ?? 'SPACE_BETWEEN'] ?? Row;
  return (
    <Justified style={styles.row}>
      {atoms?.map((atom, place) => (
        <View key={place} style={cellStyle(atom)}>
          <AtomList atoms={[atom]} />
        </View>
      ))}
    </Justified>
  );
};

/** A square with atoms on top of an image. */
export const AtomTile = ({
  section,
  maxWidth = 100,
  AtomList,
}: { section: TileAtom; maxWidth?: number } & WithAtoms) => (
  <View style={[styles.tile, { maxWidth: `${maxWidth}%` }]}>
    {section.backgroundImage && <SduiImageBackground imageAsset={section.backgroundImage} resizeMode="cover" />}
    <AtomList atoms={section.atoms} />
  </View>
);

/**
 * Two tiles of at most 49% leave 2% between them: in a row of 300 points, 147 each and a gap of 6.
 * A lone tile keeps the same limit and stands at the start. A maxHeight of 0 counts as missing and
 * gives 300.
 */
export const AtomTileRow = ({ section, AtomList }: AtomProps<'AtomRow_TileRow'> & WithAtoms) => {
  const { leftTile, rightTile, maxHeight } = section;
  return (
    <View style={[styles.tiles, { maxHeight: maxHeight || DEFAULT_ROW_HEIGHT }]}>
      {leftTile && <AtomTile section={leftTile} maxWidth={49} AtomList={AtomList} />}
      {rightTile && <AtomTile section={rightTile} maxWidth={49} AtomList={AtomList} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { columnGap: 12 },
  tile: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    width: '100%',
    aspectRatio: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'stretch', maxWidth: '100%' },
});
