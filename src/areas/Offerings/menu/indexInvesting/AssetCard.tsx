/*
 * Draws a fixed-size card with a round logo, a name and a ticker. The caller supplies the data,
 * the tap handler and a few style overrides; the colors come from the theme, except for the logo's
 * white ground.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiImage } from '../../../../design/server/SduiImage';

type AssetCardProps = {
  asset: { name?: string | null; ticker?: string | null; assetUrl?: string | null };
  /**
   * Without a borderRadius here, the card sets none of its own.
   */
  cardStyleOverrides?: {
    borderRadius?: number;
    tickerTextOverrides?: Pick<TextStyle, 'fontSize' | 'fontWeight' | 'marginTop'>;
  };
  onPress?: () => void;
};

/**
 * Spread as props and also passed as the style, so the image gets the full size of the disc both
 * ways.
 */
const fill = { width: '100%', height: '100%' } as const;

/** Card of a holding, with its logo. */
export const AssetCard = ({ asset: { name, ticker, assetUrl }, cardStyleOverrides = {}, onPress }: AssetCardProps) => {
  const { borderRadius, tickerTextOverrides } = cardStyleOverrides;
  const borderColor = useColor('surface.divider');
  const backgroundColor = useColor('surface.Z0');
  // Later entries win in a style array, so the overrides beat the base style. Their type doesn't
  // include lineHeight, which therefore stays 16 even with a larger font.
  const tickerStyle: StyleProp<TextStyle> = [styles.ticker, tickerTextOverrides];
  return (
    <PressableOpacityV2
      role="button"
      onPress={onPress}
      style={[styles.card, { borderColor, backgroundColor, borderRadius }]}
    >
      <View style={[styles.disc, { borderColor }]}>
        {assetUrl ? (
          <SduiImage {...fill} imageAsset={{ assetUri: { default: assetUrl } }} resizeMode="contain" style={fill} />
        ) : null}
      </View>
      <Spacer.V spacing={2} />
      <VelorText.SubtitleTwo centered numberOfLines={1}>
        {name}
      </VelorText.SubtitleTwo>
      <VelorText.BodyTwo centered color="text.tertiary" style={tickerStyle}>
        {ticker}
      </VelorText.BodyTwo>
    </PressableOpacityV2>
  );
};

/**
 * A radius of 32 is half of the disc's 64, which makes it a circle, and the hidden overflow clips
 * a square logo to it. Of the card's width of 120, padding and borders leave 110 for the name.
 */
const styles = StyleSheet.create({
  card: {
    width: 120,
    height: 156,
    marginRight: 12,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
  },
  disc: { width: 64, height: 64, borderWidth: 1, borderRadius: 32, overflow: 'hidden', backgroundColor: 'white' },
  ticker: { lineHeight: 16 },
});
