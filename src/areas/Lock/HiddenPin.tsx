import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';

import { FullStoryView } from '../../core/analytics/FullStoryView';
import { useColor } from '../../design/foundations/theme/colors';
import { HiddenField } from '../../design/widgets/inputs/HiddenField';

type HiddenPinProps = {
  pin: string;
  pinLength?: number;
  onChange: (pin: string) => void;
  onSubmit?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  inputRef?: Ref<TextInputInstance>;
};

/** Shows how many digits have been typed, never which. */
export const HiddenPin = ({ pin, pinLength = 4, onChange, onSubmit, onFocus, onBlur, inputRef }: HiddenPinProps) => {
  const color = useColor('text.primary');
  // Ignores extra digits, which would otherwise submit the same PIN again.
  const change = (text: string) => {
    const next = text.slice(0, pinLength);
    if (next !== pin) onChange(next);
  };
  return (
    <FullStoryView exclude>
      <View aria-hidden style={styles.boxes}>
        {Array.from({ length: pinLength }, (_, index) => (
          <View key={index} style={[styles.box, { borderColor: color }]}>
            {index < pin.length && <View testID="digit" style={[styles.dot, { backgroundColor: color }]} />}
          </View>
        ))}
      </View>
      <HiddenField
        ref={inputRef}
        accessibilityLabel="PIN"
        value={pin}
        onChangeText={change}
        onSubmitEditing={onSubmit}
        onFocus={onFocus}
        onBlur={onBlur}
        autoFocus
        secureTextEntry
        keyboardType="number-pad"
        inputMode="numeric"
        autoComplete="off"
        returnKeyType="done"
        submitBehavior="submit"
        blurOnSubmit={false}
      />
    </FullStoryView>
  );
};

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 5 },
  box: { width: 40, height: 40, borderBottomWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
