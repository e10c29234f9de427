import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { emojis } from './emojis.data';

export const EmojiPicker = ({ onPick }: { onPick: (emoji: string) => void }) => (
  <View style={[styles.grid, { borderColor: useColor('surface.divider') }]}>
    {emojis.map(([emoji, name]) => (
      <PressableOpacityV2 key={emoji} accessibilityLabel={name} onPress={() => onPick(emoji)} style={styles.cell}>
        <VelorText.Heading2 role="none" aria-hidden>
          {emoji}
        </VelorText.Heading2>
      </PressableOpacityV2>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    paddingVertical: 8,
  },
  cell: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
