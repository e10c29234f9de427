import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useLightOrDark } from '../../foundations/theme/colors';
import { SduiImageBackground } from '../../server/SduiImage';
import { VelorBackground } from '../backgrounds/VelorBackground';
import { VelorPadded } from '../basics/VelorPadded';
import type { TemplateProps } from './BasicTemplate';
import { VelorAvoiding } from './VelorAvoiding';

type ImageBackgroundProps = TemplateProps &
  ComponentProps<typeof VelorPadded> & {
    /** An image from the service. Defaults to the app's own. */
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Images have their own size, which would override the four edges.
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
