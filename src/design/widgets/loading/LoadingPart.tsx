import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Around the boxes in the place of what is still loading: readers hear one word for all of them. */
export const LoadingPart = ({ children }: PropsWithChildren) => (
  <View accessible role="progressbar" aria-busy accessibilityLabel="Loading">
    {children}
  </View>
);
