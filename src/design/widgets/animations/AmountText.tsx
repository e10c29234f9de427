/*
 * Draws an amount as a row of animated character cells, with the whole amount as one more text on
 * top. While the cells are shown, that text is transparent and serves screen readers, since the
 * cells are hidden from them. The row is scaled down as the amount grows, and the caller can shake
 * it all through the ref.
 */
import { type Ref, useMemo } from 'react';
import { Animated, StyleSheet, Text, type TextStyle } from 'react-native';

import { useFeatureFlag } from '../../../core/flags/reads';
import { VelorTextStyles } from '../../foundations/text/styles.data';
import { useColor } from '../../foundations/theme/colors';
import { adjustFontStyles, getAmountScale, getCharacterCellData } from './amountCells';
import { CharacterCell } from './CharacterCell';
import { Shakeable, type ShakeHandle } from './Shakeable';
import { useTween } from './useTween';

const linear = (time: number) => time;

/**
 * The scale starts at 1 and moves to that of the current amount within 100 ms whenever the amount
 * changes it.
 */
export const useScaleDownToFitScreen = (amount: string) => ({
  scale: useTween(getAmountScale(amount), { start: 1, duration: 100, easing: linear }),
});

type AmountTextProps = { children: string; baseTextStyles?: TextStyle; ref?: Ref<ShakeHandle> };

/** The large amount that is being typed. Its characters appear and disappear one by one, and it can shake. */
export const AmountText = ({
  children: amount,
  baseTextStyles = VelorTextStyles['heading-1'],
  ref,
}: AmountTextProps) => {
  const color = useColor('text.primary');
  // Keeps the same object while font and colour stay the same. The cells are memoized, so a new
  // object on each render would make all of them render again for every typed character.
  const textStyles = useMemo(() => ({ ...adjustFontStyles(baseTextStyles), color }), [baseTextStyles, color]);
  const { scale } = useScaleDownToFitScreen(amount);
  // With the flag off there are no cells, and the plain text below is the visible one.
  const isAnimated = useFeatureFlag('animated-amount-text', true);
  // Cells are keyed by place, so a cell keeps its state when its character changes or is cleared,
  // which it needs to animate the change.
  return (
    <Shakeable ref={ref} style={styles.container}>
      <Animated.View style={[styles.row, { maxHeight: textStyles.lineHeight, transform: [{ scale }] }]}>
        {isAnimated &&
          getCharacterCellData(amount).map((character, place) => (
            <CharacterCell key={place} textStyles={textStyles}>
              {character}
            </CharacterCell>
          ))}
        <Text allowFontScaling={false} style={[textStyles, isAnimated && styles.forReaders]}>
          {amount}
        </Text>
      </Animated.View>
    </Shakeable>
  );
};

/**
 * The row is twice as wide as its container, so an amount too wide for the screen still has room
 * on one line before the scale shrinks it.
 */
const styles = StyleSheet.create({
  container: { width: '100%', alignItems: 'center' },
  // With opacity 0, screen readers would skip it.
  forReaders: { position: 'absolute', color: 'transparent' },
  row: { width: '200%', flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline', overflow: 'visible' },
});
