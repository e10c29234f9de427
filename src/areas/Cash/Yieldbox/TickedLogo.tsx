/*
 * Shows a logo of 64 by 64 and, unless told otherwise, lays a round tick badge over its bottom
 * right corner.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { useColor } from '../../../design/foundations/theme/colors';
import type { ImageAssetFields_Fragment } from '../../../design/server/SduiImage';
import type { FragmentType } from '../../../graphql/generated/typed';
import { HoldingLogoAsset } from '../../Holdings/shared/HoldingLogoAsset';

type TickedLogoProps = { logo?: FragmentType<typeof ImageAssetFields_Fragment> | null; isTicked?: boolean };

/** Logo of a fund, with a tick if the fund is in use. */
export const TickedLogo = ({ logo, isTicked = true }: TickedLogoProps) => {
  const backgroundColor = useColor('accent.core');
  // The badge's border has the colour of the background, which sets it off from the logo beneath.
  const borderColor = useColor('surface.background');
  const tick = useColor('text.onMedia');
  return (
    <View>
      <HoldingLogoAsset fragmentImageAsset={logo} containerStyle={styles.logo} />
      {isTicked && (
        <View style={[styles.badge, { backgroundColor, borderColor }]}>
          <VelorIcon.Checkmark checkmarkOnly width={14} height={14} fill={tick} />
        </View>
      )}
    </View>
  );
};

/**
 * A radius of 13 is half of 26 and makes the badge a circle. The offsets of -4 let it stick out
 * past the logo, and the border of 2 leaves 22 inside for the tick of 14.
 */
const styles = StyleSheet.create({
  logo: { width: 64, height: 64 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
