/*
 * Draws a horizontal row of pills that act as radio buttons, one for each entry of periodOptions.
 * The selection isn't stored here: a tap calls onSelectPeriod, and the highlight moves once the
 * parent passes the new currentPeriod. The ref of the scroll view belongs to the parent as well,
 * and is used here to bring the last pill into view while 'all' is selected.
 */
import { memo, type RefObject, useRef } from 'react';
import { Platform, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Haptics } from '../../../../platform/haptics';
import { type PeriodKey, periodLabels } from '../data/periods';

interface PeriodBarProps {
  periodOptions: readonly PeriodKey[];
  currentPeriod?: PeriodKey;
  onSelectPeriod: (period: PeriodKey) => void;
  accentColor: string;
  expanded: boolean;
  scroller: RefObject<ScrollViewInstance | null>;
}

export const UniChartPeriodBar = memo(
  ({ periodOptions, currentPeriod, onSelectPeriod, accentColor, expanded, scroller }: PeriodBarProps) => {
    const wasScrolled = useRef(false);
    // "All" comes last.
    const showLast = () => {
      // Called on each change of the content size. Android scrolls only once per mounted bar;
      // other platforms scroll again after later changes, such as the padding added when the chart
      // expands.
      if (currentPeriod !== 'all' || (Platform.OS === 'android' && wasScrolled.current)) return;
      wasScrolled.current = true;
      scroller.current?.scrollToEnd({ animated: true });
    };
    return (
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={expanded && periodOptions.length > 3}
        onContentSizeChange={showLast}
        contentContainerStyle={[styles.pills, expanded && styles.expanded]}
      >
        {periodOptions.map((period) => {
          const isCurrent = period === currentPeriod;
          const Label = isCurrent ? VelorText.SubtitleTwo : VelorText.BodyTwo;
          return (
            <PressableOpacityV2
              key={period}
              role="radio"
              aria-checked={isCurrent}
              hitSlop={6}
              onPress={() => {
                onSelectPeriod(period);
                Haptics.tapMedium();
              }}
              style={[styles.pill, expanded && styles.spaced, isCurrent && { backgroundColor: accentColor }]}
            >
              <Label color={isCurrent ? 'text.onButton.primary' : 'text.secondary'} style={styles.label}>
                {periodLabels[period]}
              </Label>
            </PressableOpacityV2>
          );
        })}
      </ScrollView>
    );
  },
);

/**
 * flexGrow lets the pills spread over a bar wider than they need. Six expanded pills of the least
 * width take 6 * (40 + 4) + 12 + 8 = 284 points.
 */
const styles = StyleSheet.create({
  pills: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  expanded: { paddingLeft: 12, paddingRight: 8 },
  pill: {
    minWidth: 40,
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  spaced: { marginRight: 4 },
  label: { fontSize: 12, lineHeight: 16 },
});
