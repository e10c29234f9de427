import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { panelColor, panelFade } from './colors.data';

/** The panel at the foot of a page of the tour, into which what lies above fades. */
export const AnnotationContainer = ({ children, style, ...view }: ViewProps) => (
  <ThemeContext.DarkProvider>
    <View {...view} style={[styles.panel, style]}>
      <LinearGradient colors={panelFade} locations={[0.25, 1]} style={styles.fade} />
      {children}
    </View>
  </ThemeContext.DarkProvider>
);

const styles = StyleSheet.create({
  panel: { width: '100%', paddingVertical: 43, paddingHorizontal: 20, backgroundColor: panelColor },
  fade: { position: 'absolute', left: 0, right: 0, top: -20, height: 20, pointerEvents: 'none' },
});
