/*
 * Draws the marks beside figures and the notes that explain them. The two are linked only by the
 * reference text that the caller passes to both. The caller also chooses how a description is
 * rendered, for example as Markdown or plain text. Null references render nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';

type Reference = { reference: string | null; description: string | null };

type NotesProps = {
  references: readonly Reference[] | null;
  renderDescription: (description: string | null) => ReactNode;
};

/** Footnotes, each after its mark. */
export const Notes = ({ references, renderDescription }: NotesProps) =>
  references?.map(({ reference, description }, index) => (
    <View key={`${index} ${reference}`} style={styles.note}>
      <VelorText.Caption style={styles.mark}>{reference}</VelorText.Caption>
      <View style={styles.text}>{renderDescription(description)}</View>
    </View>
  ));

/** Footnote mark beside a figure. Positioned absolutely, so that the figure doesn't move. */
export const Mark = ({ reference }: { reference?: string | null }) =>
  Boolean(reference) && <VelorText.Caption style={styles.raised}>{reference}</VelorText.Caption>;

/**
 * `left: '100%'` is measured on the mark's parent, so that View should wrap the figure alone.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'flex-start' },
  mark: { width: 16 },
  text: { flex: 1 },
  raised: { position: 'absolute', left: '100%', top: -4, paddingLeft: 2 },
});
