import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useColor } from '../../foundations/theme/colors';

interface SectionPlaceholderProps {
  title: string;
  /** Height of the whole section once it has loaded, including the space below it. */
  height: number;
  spaceBelow: number;
}

/** Keeps the place of a section whose code is still loading, so that the content below doesn't move. */
export const SectionPlaceholder = ({ title, height, spaceBelow }: SectionPlaceholderProps) => (
  <View style={{ height, paddingBottom: spaceBelow }}>
    <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
    <View style={[styles.box, { borderColor: useColor('surface.divider') }]} />
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, marginTop: 16, borderWidth: 1, borderRadius: 8 } });
