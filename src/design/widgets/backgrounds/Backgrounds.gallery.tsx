/*
 * Sample pages for the backgrounds, each in a frame of fixed height with a line of text as
 * content. Most are static; `Custom` holds state to switch its content on and off, and `Video`
 * changes by itself as its background goes from waiting to showing something.
 */
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { Background } from './Background';
import { VelorBackground } from './VelorBackground';

/**
 * The backgrounds stretch to fill their parent, so they need one with a definite height. Clipping
 * is needed as well, since the picture and video samples use images as large as the window.
 */
const Screen = ({ children }: PropsWithChildren) => <View style={{ height: 400, overflow: 'hidden' }}>{children}</View>;
const text = <VelorText.BodyOne>Content</VelorText.BodyOne>;

const Plain = () => (
  <Screen>
    <VelorBackground>{text}</VelorBackground>
  </Screen>
);
/**
 * A gradient is drawn only if the second colour differs from the first; with equal colours the
 * page would be plain.
 */
const Gradient = () => (
  <Screen>
    <VelorBackground overrideColor="#9CA9F6" overrideSecondaryColor="#FFFFFF">
      {text}
    </VelorBackground>
  </Screen>
);
/**
 * The dark variant changes the page colour, not the text inside it, so the sample picks a text
 * colour for dark surfaces itself.
 */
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

/**
 * The button stands outside the background, so it remains available while the content is hidden.
 * The page colour stays in both states, because `showContent` affects only the fading part.
 */
const Custom = () => {
  const [showContent, setShowContent] = useState(true);
  return (
    <Screen>
      <VelorText.Button onPress={() => setShowContent(!showContent)}>Show or hide</VelorText.Button>
      <VelorBackground.Custom showContent={showContent} backgroundColor="#9CA9F6">
        {text}
      </VelorBackground.Custom>
    </Screen>
  );
};
const Video = () => (
  <Screen>
    <Background.Video source={{ uri: '' }} fallbackImageSource={{ uri: '/pictures/photo/lake.png' }}>
      <VelorText.BodyOne color="text.onMedia">The picture stands in for the video</VelorText.BodyOne>
    </Background.Video>
  </Screen>
);
const Gif = () => (
  <Screen>
    <Background.Gif uri="/pictures/photo/hills.png">
      <VelorText.BodyOne color="text.onMedia">A picture from the web</VelorText.BodyOne>
    </Background.Gif>
  </Screen>
);

export const examples = { Plain, Gradient, Black, DashA, DashB, DashM, Custom, Video, Gif };
