/*
 * Draws a heading over the bottom edge of an image. The image is positioned absolutely and takes
 * no space, so the top margin of the text is what moves the heading down.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage, type ServerImage } from '../../../design/server/SduiImage';

type ReferralConversionHeaderProps = { text: string; imageAsset: ServerImage };

/** Large heading that overlaps the lower part of an image. */
export const ReferralConversionHeader = ({ text, imageAsset }: ReferralConversionHeaderProps) => (
  <View>
    <View style={styles.band}>
      <SduiImage imageAsset={imageAsset} resizeMode="contain" width="100%" height={BAND} style={styles.picture} />
    </View>
    <VelorText.Heading1 centered style={styles.text}>
      {text}
    </VelorText.Heading1>
  </View>
);

/**
 * Must stay above the styles, which read it while the module loads.
 */
const BAND = 120;

/**
 * The text starts at 120 - 24 = 96, so it covers the lowest 24 of the image.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: BAND, alignItems: 'center' },
  picture: { width: '100%', height: BAND },
  text: { marginTop: BAND - 24 },
});
