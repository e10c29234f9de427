/*
 * Draws a strategy in layers: its picture, a gradient that fades into the card's background, a
 * press area, and the texts and controls on top. The order decides what gets a touch as well as
 * what is seen: texts let presses through to the area below, while controls keep theirs. The press
 * area lies beside the controls in the tree instead of around them, so buttons aren't nested in a
 * button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { touches } from '../../../design/foundations/layout/touches';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { AssetClassHeaderBackground } from '../../../design/server/AssetClassHeaderBackground';
import type { FundingFlowQuery } from '../../../graphql/generated/operations';

/**
 * These types are derived from the query, so a change to its fields shows up here at compile time.
 * NonNullable strips null at each level, which leaves the type of a single item.
 */
type FundingFlow = NonNullable<FundingFlowQuery['fundingFlow']>;
export type FundingAssetType = NonNullable<FundingFlow['assetTypes']>[number];
export type FundingStrategy = NonNullable<FundingAssetType['strategies']>[number];

const DEFAULT_STRATEGY_CARD_HEIGHT = 192;

type StrategyCardProps = PropsWithChildren<{
  /**
   * Lists just the fields that the card draws, so a caller needn't have the whole strategy.
   */
  strategy: Pick<FundingStrategy, 'name' | 'gradient' | 'headerBackgroundImage' | 'overrideSubtitle' | 'strategyInfo'>;
  /**
   * Without it, the info button is left out.
   */
  subtitleTooltipOnPress?: () => void;
  topRightButton?: ReactNode;
  /**
   * Null and an empty text both show nothing. The check below turns the text into a boolean, as
   * React Native can't render a bare string inside a View, not even an empty one.
   */
  errorMessage?: string | null;
  /**
   * The card is at least this high and grows with its controls, while the picture is still given
   * this height.
   */
  heightOverride?: number;
  /** Called for a press anywhere on the card except on its controls. */
  onPress?: () => void;
}>;

/** A strategy with its picture. Children are the controls at the bottom: wrap text among them in `touches.none`. */
export const StrategyCard = ({
  strategy: { name, gradient, headerBackgroundImage, overrideSubtitle, strategyInfo },
  subtitleTooltipOnPress,
  topRightButton,
  errorMessage,
  heightOverride: height = DEFAULT_STRATEGY_CARD_HEIGHT,
  onPress,
  children,
}: StrategyCardProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('VelorCard.backgroundV2');
  // Middle colour of the gradient: the picture is clear at the top, veiled halfway down and gone
  // at the bottom, behind the controls.
  const veil = useColorSetting_DEPRECATED('strategy-header-gradient-start');
  const infoColor = useColorSetting_DEPRECATED('main');
  // The press area is an empty layer, so its own opacity would change nothing that can be seen.
  // The state carries the press to the outer view, which dims picture, texts and controls
  // together.
  const [isPressed, setIsPressed] = useState(false);
  // An empty overrideSubtitle falls back to the strategy's own subtitle, which is why `||` is used
  // and not `??`. The corner button is rendered last, so that it lies above the other layers.
  return (
    // Without `collapsable={false}`, React Native moves the controls when the opacity changes, and a focused field loses
    // its focus.
    <View collapsable={false} style={[styles.card, { backgroundColor }, isPressed && styles.pressed]}>
      <View style={[styles.clipped, { minHeight: height }]}>
        <AssetClassHeaderBackground
          height={height}
          gradient={gradient ?? {}}
          image={headerBackgroundImage}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['transparent', veil, backgroundColor]} style={StyleSheet.absoluteFill} />
        {onPress && (
          <PressableOpacityV2
            aria-label={`About ${name}`}
            onPress={onPress}
            onPressIn={() => setIsPressed(true)}
            onPressOut={() => setIsPressed(false)}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={[touches.content, styles.content]}>
          <View style={[touches.content, topRightButton ? styles.besideButton : undefined]}>
            <View style={touches.none}>
              <VelorText.Heading2 numberOfLines={1}>{name}</VelorText.Heading2>
            </View>
            <Row style={touches.content}>
              <View style={touches.none}>
                <VelorText.BodyTwo color="text.secondary">
                  {overrideSubtitle || strategyInfo?.subtitle}
                </VelorText.BodyTwo>
              </View>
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
          <View style={touches.content}>
            <Row.SpaceBetween style={[touches.content, styles.controls]}>{children}</Row.SpaceBetween>
            {Boolean(errorMessage) && (
              <View style={touches.none}>
                <VelorText.BodyTwo color="states.error">{errorMessage}</VelorText.BodyTwo>
              </View>
            )}
          </View>
        </View>
        {topRightButton && <View style={styles.topRight}>{topRightButton}</View>}
      </View>
    </View>
  );
};

/**
 * The padding beside the button adds to that of the content: 16 + 36 ends the name 52 from the
 * edge. The button starts 16 from the edge, so it can be 36 wide before it touches the name. The
 * shadow belongs to the outer view and the clipping to the inner one, which cuts the picture to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
  card: { borderRadius: 4, boxShadow: '0 0 10px rgba(0, 0, 0, 0.12)' },
  clipped: { borderRadius: 4, overflow: 'hidden' },
  // Grows when the controls need another line on narrow screens.
  content: { flexGrow: 1, padding: 16, gap: 4, justifyContent: 'space-between' },
  besideButton: { paddingRight: 36 },
  info: { marginLeft: 4 },
  controls: { flexWrap: 'wrap', rowGap: 8 },
  topRight: { position: 'absolute', top: 16, right: 16 },
});
