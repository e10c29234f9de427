import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { FragmentSduiIcon } from '../../../design/server/SduiIcon';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { TileGrid } from '../Yieldbox/TileGrid';
import { YieldboxHeader } from './YieldboxHeader';

export const Eyebrow_Yieldbox_Fragment = graphql(`
  fragment Eyebrow_Yieldbox_Fragment on MoreInfoEyebrow {
    text
    icon {
      ...IconFields_Fragment
    }
  }
`);

export const Protection_Yieldbox_Fragment = graphql(`
  fragment Protection_Yieldbox_Fragment on YieldboxProtection {
    eyebrow {
      ...Eyebrow_Yieldbox_Fragment
    }
    header {
      ...Header_Yieldbox_Fragment
    }
    widgets {
      ...DataWidget_Yieldbox_Fragment
    }
    disclaimer
  }
`);

const EyebrowPill = ({ eyebrowFragment }: { eyebrowFragment: FragmentType<typeof Eyebrow_Yieldbox_Fragment> }) => {
  const { icon, text } = getFragmentData(Eyebrow_Yieldbox_Fragment, eyebrowFragment);
  const color = useColor('accent.core');
  return (
    <View style={[styles.pill, { backgroundColor: useColor('surface.accent') }]}>
      {icon && <FragmentSduiIcon icon={icon} width={16} height={16} fill={color} />}
      <VelorText.Button overrideColor={color}>{text}</VelorText.Button>
    </View>
  );
};

type YieldboxPromoProtectionProps = { protectionFragment: FragmentType<typeof Protection_Yieldbox_Fragment> };

export const YieldboxPromoProtection = ({ protectionFragment }: YieldboxPromoProtectionProps) => {
  const { eyebrow, header, widgets, disclaimer } = getFragmentData(Protection_Yieldbox_Fragment, protectionFragment);
  return (
    <>
      {eyebrow && <EyebrowPill eyebrowFragment={eyebrow} />}
      <Spacer.V spacing={4} />
      <YieldboxHeader headerFragment={header} variant="small" marginBottomHeader={8} marginBottomSubtitle={24} />
      <TileGrid widgets={widgets ?? []} valueTextComponent={VelorText.Heading3} tileStyle={styles.tile} rowGap={10} />
      <Spacer.V spacing={3} />
      {disclaimer ? (
        <Markdown center baseTextComponent={VelorText.Caption}>
          {disclaimer}
        </Markdown>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 35,
    minWidth: 115,
    paddingHorizontal: 12,
    borderRadius: 20,
  },
  tile: { minHeight: 75, paddingVertical: 12 },
});
