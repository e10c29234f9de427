/*
 * Draws a promotion as a column: icon and chip on top, then header, subheader and body. A part
 * whose value is missing or empty is left out entirely, so it takes up no gap in the column.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { SduiIcon, type ServerIcon } from '../../design/server/SduiIcon';
import { Chip, type ChipProps } from './Chip';
import { type Disclosure, DisclosureLink } from './DisclosureLink';

interface SimplePromoContentProps {
  icon?: ServerIcon | null;
  chip?: ChipProps | null;
  header?: string | null;
  subheader?: string | null;
  body?: string | null;
  /**
   * Shown after the subheader and again below the body, so it needs at least one of these texts to
   * appear.
   */
  disclosures?: Disclosure | null;
  /** Size of the icon. */
  height?: number;
  width?: number;
}

export const SimplePromoContent = ({
  icon,
  chip,
  header,
  subheader,
  body,
  disclosures,
  height,
  width,
}: SimplePromoContentProps) => (
  <View style={styles.column}>
    {(icon || chip) && (
      <View style={styles.top}>
        <View>{icon && <SduiIcon icon={icon} height={height} width={width} viewBox="0 0 56 56" />}</View>
        {chip && <Chip {...chip} />}
      </View>
    )}
    {Boolean(header) && <VelorText.SubtitleOne>{header}</VelorText.SubtitleOne>}
    {Boolean(subheader) && (
      <VelorText.Caption>
        {subheader} <DisclosureLink disclosures={disclosures} />
      </VelorText.Caption>
    )}
    {Boolean(body) && (
      <VelorText.BodyTwo color="text.secondary">
        {body}
        {'\n'}
        <DisclosureLink disclosures={disclosures} />
      </VelorText.BodyTwo>
    )}
  </View>
);

/**
 * The View around the icon is rendered even without an icon. As the first child of the top row, it
 * keeps a lone chip at the far end.
 */
const styles = StyleSheet.create({
  column: { gap: 4 },
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', marginBottom: 4 },
});
