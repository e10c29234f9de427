import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiImageBackground, type ServerImage } from '../../../../design/server/SduiImage';
import { Scrim } from '../../../../design/widgets/basics/Scrim';
import { VEIL } from './thesisCard.data';

interface ThesisCardProps {
  imageAsset: ServerImage;
  title?: string | null;
  subtitle?: string | null;
  height?: number;
  onPress: () => void;
}

/** Wide picture with a title at the bottom. */
export const ThesisCard = ({ imageAsset, title, subtitle, height = 250, onPress }: ThesisCardProps) => (
  <PressableOpacityV2 onPress={onPress} style={[styles.card, { height }]}>
    <SduiImageBackground imageAsset={imageAsset} resizeMode="cover" />
    <Scrim bottomColors={VEIL} />
    <View style={[styles.foot, { alignItems: subtitle ? 'flex-end' : 'center' }]}>
      <View style={styles.texts}>
        <VelorText.SubtitleOne color="text.onMedia" numberOfLines={1}>
          {title}
        </VelorText.SubtitleOne>
        {subtitle ? (
          <VelorText.BodyTwo color="text.onMedia" numberOfLines={2}>
            {subtitle}
          </VelorText.BodyTwo>
        ) : null}
      </View>
      {/* Decorative arrow: the whole card is the button. */}
      <View style={styles.arrow}>
        <Icon.ArrowForward width={28} height={28} velorColor="white" />
      </View>
    </View>
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', overflow: 'hidden', borderRadius: 4 },
  foot: { flexDirection: 'row', gap: 16, paddingTop: 16, paddingBottom: 20, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 8 },
  arrow: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
