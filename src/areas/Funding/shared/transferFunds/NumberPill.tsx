import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { ThemeContext } from '../../../../design/foundations/theme/Context';

/** Count on a disc, which is light in both modes. */
export const NumberPill = ({ number }: { number: number }) => (
  <View style={[styles.pill, { backgroundColor: useColor('assets.stocks.highlight') }]}>
    <ThemeContext.LightProvider>
      <VelorText.Button centered color="text.primary">
        {number}
      </VelorText.Button>
    </ThemeContext.LightProvider>
  </View>
);

const styles = StyleSheet.create({
  pill: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
