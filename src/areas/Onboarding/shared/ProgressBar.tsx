import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';

export type ProgressBarProps = {
  totalSteps: number;
  /** Zero-based. */
  currentStep: number;
  /** Fills the current step by half. */
  showCurrentInProgress?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export const ProgressBar = ({
  totalSteps,
  currentStep,
  showCurrentInProgress = true,
  containerStyle,
}: ProgressBarProps) => {
  const complete = useColorSetting_DEPRECATED('progress-bar-section-complete');
  const incomplete = useColorSetting_DEPRECATED('progress-bar-section-incomplete');
  const inProgress = useColorSetting_DEPRECATED('progress-bar-section-in-progress');
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel="Progress"
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      style={[styles.bar, containerStyle]}
    >
      {Array.from({ length: totalSteps }, (_, step) => (
        <View key={step} style={[styles.step, { backgroundColor: step < currentStep ? complete : incomplete }]}>
          {showCurrentInProgress && step === currentStep && (
            <View style={[styles.half, { backgroundColor: inProgress }]} />
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexGrow: 1, alignItems: 'stretch', borderRadius: 100, overflow: 'hidden', gap: 2 },
  step: { flexGrow: 1, flexBasis: 0 },
  half: { width: '50%', height: '100%' },
});
