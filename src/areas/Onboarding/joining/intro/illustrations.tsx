import { StyleSheet, View } from 'react-native';

import { useFendoEnabled, useLightOrDark } from '../../../../design/foundations/theme/colors';
import { illustration } from '../../../../design/server/illustration';
import { RemoteSvg } from '../../../../design/server/RemoteSvg';
import { Drawing } from './Drawing';
import { DRAWING_SIZE, type DrawingName } from './drawings.data';

const drawingsByChapter = new Map<string, DrawingName>([
  ['investor-profile', 'plan'],
  ['identity-verification', 'identity'],
  ['yieldbox-onboarding', 'identity'],
]);

/** Drawings by chapter: most have none. Their colours follow the theme. */
export const useChapterIntroIcon = (chapterId: string) => {
  const name = drawingsByChapter.get(chapterId);
  return name && <Drawing name={name} />;
};

const useFendoIllustration = (name: string) => {
  const { light, dark } = illustration(name).assetUri;
  return useLightOrDark(light, dark);
};

export const useOnboardingScreenFendoIcon = (chapterId: string) =>
  useFendoIllustration(
    chapterId === 'investor-profile' ? 'large-216/invest-plan_216' : 'large-216/verify-identity_216',
  );

export const useStartInvestingFendoIcon = () => useFendoIllustration('large-216/start-investing_216');

export const FendoIllustration = ({ uri }: { uri: string }) => (
  <RemoteSvg uri={uri} width={DRAWING_SIZE} height={DRAWING_SIZE} />
);

const SMALL = 108;

export const ConfirmEmailPicture = () => {
  const uri = useFendoIllustration('small-108/confirm-email_108');
  return (
    <View style={styles.flush}>
      {useFendoEnabled() ? <RemoteSvg uri={uri} width={SMALL} height={SMALL} /> : <Drawing name="mail" size={SMALL} />}
    </View>
  );
};

// Aligns the circle with the texts below: each drawing has a margin around it.
const styles = StyleSheet.create({ flush: { marginLeft: -6 } });
