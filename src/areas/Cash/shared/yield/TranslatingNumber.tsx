import { memo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { onVisibleLayout } from '../../../../core/hooks/useOnLayoutMeasurements';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useGlide, useGlidingWidth } from '../../../../design/widgets/animations/useGlide';

const ROW_HEIGHT = 38;
const digits = ['9', '8', '7', '6', '5', '4', '3', '2', '1', '0'];
const fromNine = { translateY: 0 };

/** Digit of an odometer: a window onto a rolling column of all ten digits. */
export const TranslatingNumber = memo(({ children: digit }: { children: string }) => {
  const [measured, setMeasured] = useState(0);
  const width = useGlidingWidth(measured, 150);
  const roll = useGlide({ translateY: -ROW_HEIGHT * digits.indexOf(digit) }, { from: fromNine, duration: 700 });
  const measure = onVisibleLayout((layout) => setMeasured(layout.width));
  return (
    <View>
      <VelorText.MoneyTwo onLayout={measure} style={styles.copy}>
        {digit}
      </VelorText.MoneyTwo>
      <Animated.View style={[styles.window, width]}>
        <Animated.View style={[styles.column, roll]}>
          {digits.map((shown) => (
            <VelorText.MoneyTwo key={shown} color="text.onCash" style={styles.digit}>
              {shown}
            </VelorText.MoneyTwo>
          ))}
        </Animated.View>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  copy: { position: 'absolute', opacity: 0 },
  window: { height: ROW_HEIGHT, overflow: 'hidden', alignItems: 'center' },
  // Wider than any digit, so that none is cut off while the window widens.
  column: { width: 60 },
  digit: { height: ROW_HEIGHT, lineHeight: ROW_HEIGHT, textAlign: 'center' },
});
