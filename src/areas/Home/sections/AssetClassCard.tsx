import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useLightOrDark } from '../../../design/foundations/theme/colors';
import { SduiGradient } from '../../../design/server/SduiGradient';
import { SduiImageBackground } from '../../../design/server/SduiImage';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import type { SectionProps } from './types';

type Content = NonNullable<NonNullable<SectionProps<'UiHomeScreenAssetClasses'>['section']['data']>['v1']>;
type AssetClass = NonNullable<Content['assetClasses']>[number];

const countOf = (strategies: number) => `${strategies} ${strategies > 1 ? 'Strategies' : 'Strategy'}`;

export const AssetClassCard = ({ assetClass, style }: { assetClass: AssetClass; style: StyleProp<ViewStyle> }) => {
  const { title, subtitle, strategiesCount, action, ui } = assetClass;
  const handleUiAction = useHandleUiAction();
  const color = useLightOrDark('text.primary', 'text.onPrimary');
  return (
    <PressableOpacityV2 onPress={() => handleUiAction(action)} style={[styles.card, style]}>
      {ui?.backgroundImage ? (
        <SduiImageBackground imageAsset={ui.backgroundImage} />
      ) : (
        ui?.gradient && <SduiGradient gradient={ui.gradient} style={StyleSheet.absoluteFill} />
      )}
      <VelorText.Heading3 color={color}>{title}</VelorText.Heading3>
      <VelorText.Caption color={color}>{subtitle ?? countOf(strategiesCount ?? 0)}</VelorText.Caption>
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', padding: 12, borderRadius: 8, overflow: 'hidden' },
});
