import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { LabelledImage } from '../basics/LabelledImage';
import { BackButton } from '../buttons/BackButton';

type DotProps = { filled: boolean; style?: StyleProp<ViewStyle>; variant?: 'light' | 'dark' };

export const Dot = ({ filled, style, variant = 'light' }: DotProps) => {
  const emphasized = filled === (variant === 'light');
  const backgroundColor = useColorSetting_DEPRECATED(emphasized ? 'progressHeader.dot.filled' : 'progressHeader.dot');
  return <View style={[styles.dot, { backgroundColor }, style]} />;
};

type ProgressProps = {
  total: number;
  /** Starts at 1. */
  current: number;
  style?: StyleProp<ViewStyle>;
};

const placesOf = (total: number) => Array.from({ length: total }, (_, place) => place);

const Progress = ({ total, current, style, children }: PropsWithChildren<ProgressProps>) => (
  <LabelledImage text={`${current} of ${total}`} style={[styles.dots, style]}>
    {children}
  </LabelledImage>
);

export type ProgressDotsProps = ProgressProps & { onlyFillCurrent?: boolean; variant?: DotProps['variant'] };

export const ProgressDots = ({ onlyFillCurrent = false, variant, ...progress }: ProgressDotsProps) => (
  <Progress {...progress}>
    {placesOf(progress.total).map((place) => {
      const filled = onlyFillCurrent ? place === progress.current - 1 : place < progress.current;
      return <Dot key={place} filled={filled} variant={variant} />;
    })}
  </Progress>
);

export const ProgressCheckMarks = (progress: ProgressProps) => (
  <Progress {...progress}>
    {placesOf(progress.total).map((place) =>
      place < progress.current ? (
        <VelorIcon.CheckmarkCircle key={place} width={12} height={12} />
      ) : (
        <Dot key={place} filled={false} />
      ),
    )}
  </Progress>
);

type ProgressHeaderProps = { pageCount: number; current: number; onBack: () => void };

export const ProgressHeader = ({ pageCount, current, onBack }: ProgressHeaderProps) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <BackButton onPress={onBack} />
    </View>
    <ProgressDots total={pageCount} current={current} />
    <View style={styles.side} />
  </View>
);

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 100 },
  dots: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', height: 48 },
  side: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
});
