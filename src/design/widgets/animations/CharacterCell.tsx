/*
 * Animates one place of an amount. An invisible copy of the character is laid out to learn its
 * natural width, the cell then grows to that width, and the visible character slides in. When the
 * character is cleared, the last one stays visible while the cell closes over it.
 */
import { memo, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, type TextStyle } from 'react-native';

import { onVisibleLayout } from '../../../core/hooks/useOnLayoutMeasurements';
import { TranslatingContainer } from './TranslatingContainer';
import { useTween } from './useTween';

const duration = 150;
const ease = (time: number) => Easing.ease(time);
/**
 * Growing starts fast and slows down towards the end, while sliding is slow at both ends.
 */
const growing = Easing.out(ease);
const sliding = Easing.inOut(ease);

type CharacterCellProps = { children: string; textStyles: TextStyle & { lineHeight: number } };

/** Cell of one character, with the same width. An empty cell takes no space; a cleared one shrinks. */
export const CharacterCell = memo(({ children: character, textStyles }: CharacterCellProps) => {
  // Zero until the copy has been laid out, so a new cell starts closed and opens once the width is
  // known.
  const [measured, setMeasured] = useState(0);
  const [shown, setShown] = useState(character);
  // Going from "1" to an empty string leaves "1" in `shown`, so there is something to see while
  // the cell shrinks. Setting state during render makes React render again before it goes on to
  // the children, and the comparison stops this from repeating.
  if (character && character !== shown) setShown(character);
  const width = useTween(character ? measured : 0, { start: 0, duration, easing: growing, stepped: true });

  // The copy lies outside the cell and is positioned absolutely. Inside, the animated width would
  // limit what is measured, and in the normal flow it would push the other cells aside.
  const measure = onVisibleLayout(({ width: own }) => setMeasured(own));
  // The character slides over a quarter of the line height, which is 15 for a line height of 60.
  return (
    <>
      {character !== '' && (
        <Text aria-hidden allowFontScaling={false} onLayout={measure} style={[textStyles, styles.copy]}>
          {character}
        </Text>
      )}
      <Animated.View aria-hidden style={[styles.cell, { width }]}>
        {shown !== '' && (
          <TranslatingContainer
            animate={character !== ''}
            fromValue={textStyles.lineHeight / 4}
            toValue={0}
            duration={duration}
            easing={sliding}
          >
            <Text allowFontScaling={false} style={[textStyles, styles.character]}>
              {shown}
            </Text>
          </TranslatingContainer>
        )}
      </Animated.View>
    </>
  );
});

const styles = StyleSheet.create({
  copy: { position: 'absolute', opacity: 0 },
  cell: { alignItems: 'center', overflow: 'hidden' },
  // Wider than any character, so that none is cut off while its cell grows.
  character: { width: 120, textAlign: 'center' },
});
