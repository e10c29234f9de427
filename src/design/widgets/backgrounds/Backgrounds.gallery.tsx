import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { Background } from './Background';
import { VelorBackground } from './VelorBackground';

const Screen = ({ children }: PropsWithChildren) => <View style={{ height: 400, overflow: 'hidden' }}>{children}</View>;
const text = <VelorText.BodyOne>Content</VelorText.BodyOne>;

const Plain = () => (
  <Screen>
    <VelorBackground>{text}</VelorBackground>
  </Screen>
);
const Gradient = () => (
  <Screen>
    <VelorBackground overrideColor="#9CA9F6" overrideSecondaryColor="#FFFFFF">
      {text}
    </VelorBackground>
  </Screen>
);
const Black = () => (
  <Screen>
    <VelorBackground.DarkBackground>
      <VelorText.BodyOne color="text.onMedia">Content</VelorText.BodyOne>
    </VelorBackground.DarkBackground>
  </Screen>
);
const DashA = () => (
  <Screen>
    <Background.DashA>{text}</Background.DashA>
  </Screen>
);
const DashB = () => (
  <Screen>
    <Background.DashB>{text}</Background.DashB>
  </Screen>
);
const DashM = () => (
  <Screen>
    <Background.DashM>{text}</Background.DashM>
  </Screen>
);

export const examples = { Plain, Gradient, Black, DashA, DashB, DashM };
