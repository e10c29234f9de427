/*
 * Lays out block nodes of a rich text: lists with dots or numbers, and the space below a heading.
 * `ListBlock` makes one row per child, with the marker on the left and the item beside it.
 */
import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../design/foundations/layout/Spacer';
import { VelorParagraph, VelorText } from '../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../design/foundations/theme/colors';

/** Space above a paragraph in grid units. Bullets use it to align with their text. */
export const PARAGRAPH_SPACING = 2;

const Dot = () => <View style={[styles.dot, { backgroundColor: useColorSetting_DEPRECATED('main') }]} />;

const Numeral = ({ place }: { place: number }) => (
  <View>
    <Spacer.V spacing={PARAGRAPH_SPACING} />
    <VelorText.BodyOne color="text.secondary">{`${place}.`}</VelorText.BodyOne>
  </View>
);

/**
 * `Children.toArray` drops null and booleans but keeps a fragment as one child. `drawNode` wraps
 * each child in a fragment, so an item made of several blocks gets one marker, and numbers start
 * from 1 in each list.
 */
export const ListBlock = ({ numbered = false, children }: PropsWithChildren<{ numbered?: boolean }>) => (
  <VelorParagraph spacing={0}>
    {Children.toArray(children).map((item, index) => (
      <View key={index} style={styles.item}>
        {numbered ? <Numeral place={index + 1} /> : <Dot />}
        <Spacer.H spacing={numbered ? 1 : 2} />
        <View style={styles.content}>{item}</View>
      </View>
    ))}
  </VelorParagraph>
);

export const HeaderBlock = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <Spacer.V spacing={1} />
  </>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
  dot: { width: 4, height: 4, borderRadius: 2, marginTop: 18 },
  content: { flex: 1 },
});
