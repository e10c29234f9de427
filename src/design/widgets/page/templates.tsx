import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useLightOrDark } from '../../foundations/theme/colors';
import { SduiImageBackground } from '../../server/SduiImage';
import { VelorBackground, type VelorBackgroundProps } from '../backgrounds/VelorBackground';
import { VelorPadded } from '../basics/VelorPadded';
import { VelorAvoiding } from '../modals/VelorAvoiding';
import { SplashBody, TemplateBody } from './TemplateBody';
import { TemplateFooter } from './TemplateFooter';
import { TemplateHeader } from './TemplateHeader';

type TemplateProps = PropsWithChildren<{
  Background?: ComponentType<Pick<VelorBackgroundProps, 'useSafeAreaView' | 'children'>>;
  enableSafeAreaView?: boolean;
  enableVelorAvoidingKeyboard?: boolean;
}>;

/** Background, safe area and keyboard of a page, which holds a header, a body and a footer. */
export const BasicTemplate = ({
  Background = VelorBackground,
  enableSafeAreaView = true,
  enableVelorAvoidingKeyboard = true,
  children,
}: TemplateProps) => (
  <Background useSafeAreaView={enableSafeAreaView}>
    {enableVelorAvoidingKeyboard ? <VelorAvoiding.Keyboard>{children}</VelorAvoiding.Keyboard> : children}
  </Background>
);

type ImageBackgroundProps = TemplateProps &
  ComponentProps<typeof VelorPadded> & {
    /** A picture of the service's; without it the app's own. */
    backgroundImage?: ComponentProps<typeof SduiImageBackground>['imageAsset'];
  };

export const ImageBackground = ({
  backgroundImage,
  Background = VelorBackground,
  enableSafeAreaView = true,
  enableVelorAvoidingKeyboard = true,
  ...padded
}: ImageBackgroundProps) => {
  const ownPicture = useLightOrDark(
    require('../../../../assets/intro-background-light.jpg'),
    require('../../../../assets/intro-background-dark.jpg'),
  );
  const content = <VelorPadded horizontalOnly {...padded} />;
  const page = enableVelorAvoidingKeyboard ? <VelorAvoiding.Keyboard>{content}</VelorAvoiding.Keyboard> : content;
  return (
    <Background useSafeAreaView={enableSafeAreaView}>
      {backgroundImage ? (
        <SduiImageBackground imageAsset={backgroundImage} style={styles.fill}>
          {page}
        </SduiImageBackground>
      ) : (
        <View style={styles.fill}>
          <Image source={ownPicture} resizeMode="stretch" style={styles.picture} />
          {page}
        </View>
      )}
    </Background>
  );
};

export const Templates = { Basic: BasicTemplate, ImageBackground };

export const TemplateElements = {
  Header: TemplateHeader,
  Body: TemplateBody,
  SplashBody,
  Footer: TemplateFooter,
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A picture has a size of its own, which would win over its four edges.
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
