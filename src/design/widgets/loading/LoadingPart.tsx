import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Groups placeholders, so that screen readers announce "Loading" only once. */
export const LoadingPart = ({ children }: PropsWithChildren) => (
  <View accessible role="progressbar" aria-busy accessibilityLabel="Loading">
    {children}
  </View>
);
