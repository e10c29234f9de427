import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';

interface SuitabilityMessageProps {
  title: string;
  showInfoButton?: boolean;
  onPress?: () => void;
}

export const SuitabilityMessage = ({ title, showInfoButton = false, onPress }: SuitabilityMessageProps) => (
  <BorderedBox style={styles.box}>
    <Row.SpaceBetween>
      <View style={styles.title}>
        <VelorText.BodyTwo>{title}</VelorText.BodyTwo>
      </View>
      {showInfoButton && (
        <PressableOpacityV2
          onPress={onPress}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel="More about this"
        >
          <VelorIcon.InformationCircle width={24} height={24} />
        </PressableOpacityV2>
      )}
    </Row.SpaceBetween>
  </BorderedBox>
);

const styles = StyleSheet.create({ box: { padding: 16 }, title: { width: '90%' } });
