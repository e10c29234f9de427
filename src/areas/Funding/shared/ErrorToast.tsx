/*
 * Shows an error in a full-width coloured box with an icon. The same text goes to Announced, and
 * the box has the alert role, so that the error isn't conveyed by sight alone.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { Announced } from '../../../design/widgets/feedback/Announced';

export const ErrorToast = ({ error }: { error: string }) => (
  <Announced text={error}>
    <View role="alert" style={[styles.toast, { backgroundColor: useColorSetting_DEPRECATED('state.error') }]}>
      <VelorIcon.InformationCircle width={20} height={20} fill="white" />
      <VelorText.BodyTwo overrideColor="white">{error}</VelorText.BodyTwo>
    </View>
  </Announced>
);

/**
 * Aligning to the start keeps the icon at the top when the text is taller than it.
 */
const styles = StyleSheet.create({
  toast: { width: '100%', padding: 12, borderRadius: 4, flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
});
