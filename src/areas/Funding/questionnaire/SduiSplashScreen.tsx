import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { DISCLOSURES_URL } from '../../../core/links';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { useOpenLink } from '../../../navigation/openLink';

interface SduiSplashScreenProps {
  imageAsset: ComponentProps<typeof SduiImage>['imageAsset'];
  title?: string | null;
  body?: string | null;
  AppBar?: ReactElement;
  Button?: ReactElement;
  showDisclosures?: boolean;
}

/** Page with texts of the service over a full-size picture. */
export const SduiSplashScreen = ({
  imageAsset,
  title,
  body,
  AppBar,
  Button,
  showDisclosures,
}: SduiSplashScreenProps) => {
  const openLink = useOpenLink();
  return (
    <VelorBackground
      bgElement={<SduiImage imageAsset={imageAsset} resizeMode="cover" style={StyleSheet.absoluteFill} />}
    >
      <View style={styles.gutters}>{AppBar}</View>
      <View style={styles.content}>
        <VelorText.Heading3 role="heading">{title}</VelorText.Heading3>
        {body && (
          <>
            <Spacer.V spacing={6} />
            <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
          </>
        )}
        {showDisclosures && (
          <>
            <Spacer.V spacing={5} />
            <VelorText.Caption color="text.secondary" onPress={() => openLink(DISCLOSURES_URL)}>
              <VelorUnderline>View Disclosures</VelorUnderline>
            </VelorText.Caption>
          </>
        )}
        <Spacer.V spacing={25} />
      </View>
      {Button && (
        <View style={styles.gutters}>
          {Button}
          <Spacer.V spacing={4} />
        </View>
      )}
    </VelorBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', marginHorizontal: 20 },
  gutters: { marginHorizontal: 20 },
});
