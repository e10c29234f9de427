import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Button } from '../../../../design/widgets/buttons/Button';
import { useGoBack } from '../../../../navigation/hooks';
import { useExpandingStyle } from './useExpansion';

interface NavigationProps {
  expanded: boolean;
  expandedCurve: SharedValue<number>;
  height: number;
  title?: string;
  expandable: boolean;
  dismissStyle: 'collapse' | 'go_back';
  onToggle: () => void;
}

const BackButton = () => (
  <PressableOpacityV2 onPress={useGoBack()} accessibilityLabel="Back" style={styles.item}>
    <VelorIcon.ChevronLeft width={20} height={20} stroke={useColor('text.primary')} strokeWidth={0.5} />
  </PressableOpacityV2>
);

/** Back button, title and expand button, above the chart. */
export const UniChartNavigation = ({
  expanded,
  expandedCurve,
  height,
  title,
  expandable,
  dismissStyle,
  onToggle,
}: NavigationProps) => {
  const backgroundColor = useColor('surface.background');
  const style = useExpandingStyle(expandedCurve, { paddingHorizontal: [16, 20], top: [20, 0] });
  const Icon = expanded ? VelorIcon.Close : VelorIcon.Expand;
  const goesBack = expanded && dismissStyle === 'go_back';
  return (
    <Animated.View style={[styles.row, expanded && styles.across, { height }, style]}>
      {expanded && (goesBack ? <BackButton /> : <View style={styles.item} />)}
      {expanded && (
        <VelorText.SubtitleOne numberOfLines={1} centered style={styles.title}>
          {title}
        </VelorText.SubtitleOne>
      )}
      {expandable && !goesBack ? (
        <Button
          variant="tertiary"
          onPress={onToggle}
          accessibilityLabel={expanded ? 'Close' : 'Expand'}
          style={[styles.button, { backgroundColor }]}
        >
          <Icon width={16} height={16} />
        </Button>
      ) : (
        <View style={styles.item} />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  row: { position: 'absolute', right: 0, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  across: { left: 0, justifyContent: 'space-between' },
  item: { width: 48, height: 48, justifyContent: 'center' },
  title: { flex: 1 },
  button: { width: 48, paddingHorizontal: 0 },
});
