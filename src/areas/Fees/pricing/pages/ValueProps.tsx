/*
 * Lists benefits below a title, each as an optional icon beside two texts. A null list leaves the
 * space below the title empty.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import type { PageOf } from './types';

type ValuePropsPage = PageOf<'PricingAnnouncementPageValueProps'>;

/**
 * No room is reserved for a missing icon, so the texts of that item start at the left edge.
 */
const PricingValueProp = ({ icon, title, subtitle }: NonNullable<ValuePropsPage['valueProps']>[number]) => (
  <View style={styles.item}>
    {icon && <SduiIcon icon={icon} width={24} height={24} />}
    <View style={styles.texts}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
    </View>
  </View>
);

/** Benefits that the fee pays for. */
export const PricingAnnouncementPageValueProps = ({ title, valueProps }: ValuePropsPage) => (
  <>
    <VelorText.Heading2>{title}</VelorText.Heading2>
    <Spacer.V spacing={5} />
    <View style={styles.items}>
      {valueProps?.map((item, index) => (
        <PricingValueProp key={`${index} ${item.title}`} {...item} />
      ))}
    </View>
  </>
);

/**
 * `flex: 1` limits the texts to the width beside the icon and the gap, 24 + 16 = 40 points less
 * than the row, so long ones wrap.
 */
const styles = StyleSheet.create({
  items: { gap: 20 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
