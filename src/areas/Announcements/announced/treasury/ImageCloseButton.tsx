import { StyleSheet, View } from 'react-native';

import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { DISC } from './colors.data';

/** Close button on the image, which is dark in both color modes. */
export const ImageCloseButton = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.position}>
    <ThemeContext.DarkProvider>
      <Buttons.Icon icon="Close" iconWidth={10} iconHeight={10} hitSlop={10} onPress={onPress} style={styles.disc} />
    </ThemeContext.DarkProvider>
  </View>
);

const styles = StyleSheet.create({
  position: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
  disc: { width: 24, height: 24, borderRadius: 12, backgroundColor: DISC },
});
