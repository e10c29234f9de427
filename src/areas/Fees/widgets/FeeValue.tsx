import { type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';

type TextComponent = ComponentType<PropsWithChildren<{ color?: ColorToken; overrideColor?: string; style?: object }>>;

type FeeValueProps = { value?: string | null; originalValue?: string | null; Text?: TextComponent };

/** Fee, with its value before a reduction. Screen readers don't announce strikethrough: they get a sentence instead. */
export const FeeValue = ({ value, originalValue, Text = VelorText.BodyTwo }: FeeValueProps) => {
  if (!originalValue || originalValue === value) return <Text style={styles.value}>{value}</Text>;
  return (
    <View style={styles.value}>
      <Text overrideColor="transparent" style={styles.forReaders}>
        {`was ${originalValue}, now ${value}`}
      </Text>
      <View aria-hidden style={styles.values}>
        <Text color="text.secondary" style={styles.struck}>
          {originalValue}
        </Text>
        <Text>{value}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  value: { flexShrink: 0 },
  // No zero opacity: screen readers would skip the text.
  forReaders: { position: 'absolute', width: '100%', height: '100%', overflow: 'hidden' },
  values: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  struck: { textDecorationLine: 'line-through' },
});
