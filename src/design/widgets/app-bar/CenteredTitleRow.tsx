import { type ReactNode, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { useTween } from '../animations/useTween';

const GAP = 12;

/** The space that a centred title keeps on both sides, known once both slots have been laid out. */
export const useCenteredTitleRow = () => {
  const [left, setLeft] = useState<number>();
  const [right, setRight] = useState<number>();
  return {
    titleHorizontalPadding: left === undefined || right === undefined ? undefined : Math.max(left, right) + GAP,
    onLeftLayout: ({ nativeEvent }: LayoutChangeEvent) => setLeft(nativeEvent.layout.width),
    onRightLayout: ({ nativeEvent }: LayoutChangeEvent) => setRight(nativeEvent.layout.width),
  };
};

type CenteredTitleRowProps = {
  left?: ReactNode;
  right?: ReactNode;
  title?: ReactNode;
  hideTitle?: boolean;
  verticalAlign?: ViewStyle['alignItems'];
};

const fading = Easing.inOut((time) => time * time);

/** The title is centred on the whole row, whatever stands at its ends. */
export const CenteredTitleRow = ({
  left,
  right,
  title,
  hideTitle = false,
  verticalAlign = 'stretch',
}: CenteredTitleRowProps) => {
  const { titleHorizontalPadding, onLeftLayout, onRightLayout } = useCenteredTitleRow();
  const opacity = useTween(hideTitle ? 0 : 1, { duration: 100, easing: fading });
  const slot = [styles.slot, { alignItems: verticalAlign }];
  return (
    <View style={styles.row}>
      {titleHorizontalPadding !== undefined && (
        <Animated.View
          aria-hidden={hideTitle}
          style={[StyleSheet.absoluteFill, styles.title, { opacity, paddingHorizontal: titleHorizontalPadding }]}
        >
          {typeof title === 'string' ? (
            <VelorText.SubtitleOne centered numberOfLines={1}>
              {title}
            </VelorText.SubtitleOne>
          ) : (
            title
          )}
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
  title: { alignItems: 'center', justifyContent: 'center' },
  slot: { flexDirection: 'row' },
});
