/*
 * Sets a footnote's mark beside its markdown text, matching the mark shown on an expense line.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { Markdown } from '../../../../sdui/markdown/Markdown';

type DisclaimerProps = { disclaimer: string; character: string };

/** A footnote. */
export const Disclaimer = ({ disclaimer, character }: DisclaimerProps) => (
  <View style={styles.line}>
    <VelorText.Caption style={styles.mark}>{character}</VelorText.Caption>
    <Markdown baseTextComponent={VelorText.Caption} style={styles.text}>
      {disclaimer}
    </Markdown>
  </View>
);

/**
 * The minimum width lets texts start at the same place after narrow marks, and the flex makes long
 * text wrap beside the mark.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  mark: { minWidth: 10 },
  text: { flex: 1 },
});
