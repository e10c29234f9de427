import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';

import { onVisibleLayout } from '../../../core/hooks/useOnLayoutMeasurements';
import { VelorText } from '../../foundations/text/Text';
import { useTween } from '../animations/useTween';

const GAP = 12;

/** Space on both sides of a centred title, known after both sides are measured. */
export const useCenteredTitleRow = () => {
  const [leftWidth, setLeftWidth] = useState<number>();
  const [rightWidth, setRightWidth] = useState<number>();
  const isKnown = leftWidth !== undefined && rightWidth !== undefined;
  return {
    titleHorizontalPadding: isKnown ? Math.max(leftWidth, rightWidth) + GAP : undefined,
    leftWidth,
    rightWidth,
    onLeftLayout: onVisibleLayout(({ width }) => setLeftWidth(width)),
    onRightLayout: onVisibleLayout(({ width }) => setRightWidth(width)),
  };
};

/** Both sides have the same width, which centres the title. A long title may use their free space. */
const Side = ({ slotWidth = 0, width }: { slotWidth?: number; width: number }) => (
  <View style={[styles.side, { width, minWidth: slotWidth + GAP }]} />
);

type CenteredTitleRowProps = {
  left?: ReactNode;
  right?: ReactNode;
  title?: ReactNode;
  hideTitle?: boolean;
  verticalAlign?: ViewStyle['alignItems'];
};

const fading = Easing.inOut((time) => time * time);

/** Centres the title on the whole row, whatever the size of its sides, unless it is too long. */
export const CenteredTitleRow = ({
  left,
  right,
  title,
  hideTitle = false,
  verticalAlign = 'stretch',
}: CenteredTitleRowProps) => {
  const { titleHorizontalPadding, leftWidth, rightWidth, onLeftLayout, onRightLayout } = useCenteredTitleRow();
  const opacity = useTween(hideTitle ? 0 : 1, { duration: 100, easing: fading });
  const slot = [styles.slot, { alignItems: verticalAlign }];
  return (
    <View style={styles.row}>
      {titleHorizontalPadding !== undefined && (
        <Animated.View aria-hidden={hideTitle} style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}>
          <Side slotWidth={leftWidth} width={titleHorizontalPadding} />
          <View style={styles.title}>
            {typeof title === 'string' ? (
              <VelorText.SubtitleOne role="heading" centered numberOfLines={1}>
                {title}
              </VelorText.SubtitleOne>
            ) : (
              title
            )}
          </View>
          <Side slotWidth={rightWidth} width={titleHorizontalPadding} />
        </Animated.View>
      )}
      <View style={slot} onLayout={onLeftLayout}>
        {left}
      </View>
      <View style={slot} onLayout={onRightLayout}>
        {right}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'stretch' },
  layer: { flexDirection: 'row', alignItems: 'center' },
  // Shrinks before the title does: even the smallest loss would cut the title off with dots.
  side: { flexShrink: 1_000_000 },
  title: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  slot: { flexDirection: 'row' },
});
