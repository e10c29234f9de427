import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { cardColors } from './cards/cards.data';
import { MAX_CARD_WIDTH } from './cards/GiftCardBase';

type ColorSwatchesProps = { chosen: string; onChoose: (color: string) => void };

export const ColorSwatches = ({ chosen, onChoose }: ColorSwatchesProps) => (
  <View collapsable={false} role="radiogroup" accessibilityLabel="Card colour" style={styles.row}>
    {cardColors.map(({ color, name }) => (
      <PressableOpacityV2
        key={color}
        role="radio"
        aria-checked={chosen === color}
        accessibilityLabel={name}
        onPress={() => onChoose(color)}
        style={[styles.ring, chosen === color && { borderColor: color }]}
      >
        <View style={[styles.swatch, { backgroundColor: color }]} />
      </PressableOpacityV2>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: MAX_CARD_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
  },
  ring: { flex: 1, maxWidth: 70, borderWidth: 2, borderColor: 'transparent', borderRadius: 8, padding: 2 },
  swatch: { height: 40, borderRadius: 5 },
});
