/*
 * Lists reasons under a heading, each with an icon in a coloured circle, a title and a body. The
 * section maps its entries to small components, and each of these picks its circle colour for the
 * current theme mode. Missing entries leave just the heading.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useTheme } from '../../../../design/foundations/theme/useTheme';
import { SduiImage } from '../../../../design/server/SduiImage';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionWhyFieldsFragment } from '../../../../graphql/generated/operations';

type WhyProps = NonNullable<UiCashStrategySectionWhyFieldsFragment['whys']>[number];

/**
 * Used both as props and as style of the image, so the two sizes agree.
 */
const iconSize = { width: 24, height: 24 };

const Why = ({ color, title, body, icon }: WhyProps) => {
  // The mode is the key into the colour pair from the server. Without a colour the background is
  // undefined and the circle stays transparent, but it still takes up its space.
  const { mode } = useTheme();
  return (
    <View style={styles.why}>
      <View style={[styles.circle, { backgroundColor: color?.[mode] ?? undefined }]}>
        {icon && <SduiImage imageAsset={{ assetUri: icon.lightDarkAsset }} {...iconSize} style={iconSize} />}
      </View>
      <VelorText.BodyOne>{title}</VelorText.BodyOne>
      <VelorText.BodyTwo color="text.secondary">{body}</VelorText.BodyTwo>
    </View>
  );
};

export const UiCashStrategySectionWhy = ({
  section: { title, whys },
}: {
  section: UiCashStrategySectionWhyFieldsFragment;
}) => (
  <VelorPadded horizontalOnly useFlex={false} style={styles.whys}>
    <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
    {whys?.map((why, index) => (
      <Why key={index} {...why} />
    ))}
  </VelorPadded>
);

/**
 * A radius of 20 on a 40 by 40 box makes a circle, and the centred icon of 24 leaves 8 on each
 * side.
 */
const styles = StyleSheet.create({
  whys: { gap: 20 },
  why: { gap: 4 },
  circle: {
    width: 40,
    height: 40,
    marginBottom: 8,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
