import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { ErrorSimplePage } from './ErrorSimplePage';
import { ErrorComponent } from './FullScreenError';

const Screen = ({ children }: PropsWithChildren) => <View style={{ height: 800, margin: -20 }}>{children}</View>;

const Simple = () => (
  <Screen>
    <ErrorSimplePage />
  </Screen>
);

const NotLoaded = () => (
  <Screen>
    <ErrorSimplePage retry={() => {}} />
  </Screen>
);

const FullScreen = () => (
  <Screen>
    <ErrorComponent refetch={() => {}} />
  </Screen>
);

export const examples = { Simple, NotLoaded, FullScreen };
