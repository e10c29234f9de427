import { type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';

type TextComponent = ComponentType<PropsWithChildren<{ color?: ColorToken; style?: object }>>;

type FeeValueProps = { value?: string | null; originalValue?: string | null; Text?: TextComponent };

/** A fee, after what it was before a reduction. */
export const FeeValue = ({ value, originalValue, Text = VelorText.BodyTwo }: FeeValueProps) => (
  <View style={styles.values}>
    {Boolean(originalValue) && originalValue !== value && (
      <Text color="text.secondary" style={styles.struck}>
        {originalValue}
      </Text>
    )}
    <Text>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  values: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 0 },
  struck: { textDecorationLine: 'line-through' },
});
