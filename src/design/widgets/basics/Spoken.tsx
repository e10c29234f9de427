import type { PropsWithChildren } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';

type SpokenProps = PropsWithChildren<{ text: string; style?: StyleProp<ViewStyle> }>;

/** Gives a drawing that tells something its words, once there are any. Readers pass over all other drawings. */
export const Spoken = ({ text, style, children }: SpokenProps) => (
  // Android finds it by its words. Were it `accessible` there, the button that it stands in would leave them out.
  <View {...(text && { accessible: Platform.OS === 'ios', role: 'img', accessibilityLabel: text })} style={style}>
    {children}
  </View>
);
