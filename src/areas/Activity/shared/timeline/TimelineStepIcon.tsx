import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { getColorProps } from '../../../../design/server/uiColor';
import type { TimelineStepData } from './TimelineStep';

const SIZE = 20;

const ServiceIcon = ({ icon, color, backgroundColor }: NonNullable<TimelineStepData['icon']>) => {
  const { mode } = useTheme();
  const divider = useColor('surface.divider');
  const defaultFill = useColor('text.primary');
  return (
    <View
      style={[
        styles.circle,
        { borderColor: backgroundColor ? 'transparent' : divider },
        backgroundColor && { backgroundColor: getColorProps(backgroundColor, mode) },
      ]}
    >
      {icon && (
        <View style={styles.icon}>
          <SduiIcon icon={icon} width={SIZE} height={SIZE} fill={color ? getColorProps(color, mode) : defaultFill} />
        </View>
      )}
    </View>
  );
};

/** Icon sent by the service, or a default for the state of the step. */
export const TimelineStepIcon = ({ data }: { data: TimelineStepData }) => {
  const issue = useColor('text.issue');
  const complete = Boolean(data.isCompleted);
  if (data.icon) return <ServiceIcon {...data.icon} />;
  if (data.isWarning) return <VelorIcon.AlertCircle width={SIZE} height={SIZE} fill={issue} />;
  if (data.highlightText) return <VelorIcon.Checkmark width={SIZE} height={SIZE} complete={complete} />;
  return <VelorIcon.FilledCircleCheckmark width={SIZE} height={SIZE} complete={complete} />;
};

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, borderWidth: 1 },
  icon: { position: 'absolute', top: -1, left: -1 },
});
