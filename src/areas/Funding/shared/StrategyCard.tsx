import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { AssetClassHeaderBackground } from '../../../design/server/AssetClassHeaderBackground';
import type { FundingFlowQuery } from '../../../graphql/generated/operations';

type FundingFlow = NonNullable<FundingFlowQuery['fundingFlow']>;
export type FundingAssetType = NonNullable<FundingFlow['assetTypes']>[number];
export type FundingStrategy = NonNullable<FundingAssetType['strategies']>[number];

const DEFAULT_STRATEGY_CARD_HEIGHT = 192;

type StrategyCardProps = PropsWithChildren<{
  strategy: Pick<FundingStrategy, 'name' | 'gradient' | 'headerBackgroundImage' | 'overrideSubtitle' | 'strategyInfo'>;
  subtitleTooltipOnPress?: () => void;
  topRightButton?: ReactNode;
  errorMessage?: string | null;
  heightOverride?: number;
}>;

/** A strategy with its picture, and room for controls at its foot. */
export const StrategyCard = ({
  strategy: { name, gradient, headerBackgroundImage, overrideSubtitle, strategyInfo },
  subtitleTooltipOnPress,
  topRightButton,
  errorMessage,
  heightOverride: height = DEFAULT_STRATEGY_CARD_HEIGHT,
  children,
}: StrategyCardProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('VelorCard.backgroundV2');
  const veil = useColorSetting_DEPRECATED('strategy-header-gradient-start');
  const infoColor = useColorSetting_DEPRECATED('main');
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <View style={[styles.clipped, { minHeight: height }]}>
        <AssetClassHeaderBackground
          height={height}
          gradient={gradient ?? {}}
          image={headerBackgroundImage}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['transparent', veil, backgroundColor]} style={styles.content}>
          <View style={topRightButton ? styles.besideButton : undefined}>
            <VelorText.Heading2 numberOfLines={1}>{name}</VelorText.Heading2>
            <Row>
              <VelorText.BodyTwo color="text.secondary">{overrideSubtitle || strategyInfo?.subtitle}</VelorText.BodyTwo>
              {subtitleTooltipOnPress && (
                <PressableOpacityV2
                  aria-label={`How ${name} works`}
                  onPress={subtitleTooltipOnPress}
                  hitSlop={12}
                  style={styles.info}
                >
                  <VelorIcon.InformationCircle width={14} height={14} fill={infoColor} />
                </PressableOpacityV2>
              )}
            </Row>
          </View>
          <View>
            <Row.SpaceBetween style={styles.controls}>{children}</Row.SpaceBetween>
            {Boolean(errorMessage) && <VelorText.BodyTwo color="states.error">{errorMessage}</VelorText.BodyTwo>}
          </View>
        </LinearGradient>
        {topRightButton && <View style={styles.topRight}>{topRightButton}</View>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 8, boxShadow: '0 0 10px rgba(0, 0, 0, 0.12)' },
  clipped: { borderRadius: 8, overflow: 'hidden' },
  // On a narrow screen the controls can need a line more.
  content: { flexGrow: 1, padding: 16, gap: 4, justifyContent: 'space-between' },
  besideButton: { paddingRight: 36 },
  info: { marginLeft: 4 },
  controls: { flexWrap: 'wrap', rowGap: 8 },
  topRight: { position: 'absolute', top: 16, right: 16 },
});
