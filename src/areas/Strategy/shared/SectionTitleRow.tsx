/*
 * Lays out a section's heading, with the tooltip right after the title, the link at the far end
 * and the subtitle on a line below.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../design/foundations/layout/Layout';
import { VelorText } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';

interface SectionTitleRowProps {
  /**
   * Null or empty leaves out the heading, but the tooltip and link are still shown.
   */
  title?: string | null;
  titleColor?: ColorToken;
  subtitle?: string | null;
  infoDisclaimer?: ReactElement;
  /**
   * Its presence also lifts the limit on the title's width.
   */
  cta?: ReactElement | null;
}

/** Section title, with an optional tooltip and link. */
const SectionTitleRow = ({ title, titleColor, subtitle, infoDisclaimer, cta }: SectionTitleRowProps) => (
  <VelorPadded horizontalOnly useFlex={false}>
    <Row.SpaceBetween>
      <View style={styles.start}>
        {title ? (
          <View style={[styles.title, !cta && styles.alone]}>
            <VelorText.SubtitleOne role="heading" color={titleColor}>
              {title}
            </VelorText.SubtitleOne>
          </View>
        ) : null}
        {infoDisclaimer}
      </View>
      {cta && <View style={styles.cta}>{cta}</View>}
    </Row.SpaceBetween>
    {subtitle ? <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo> : null}
  </VelorPadded>
);

export default SectionTitleRow;

/**
 * A title without a link is kept to 75% of the start area. With a link, the link itself takes
 * room, and flexShrink lets the title give way to it and to the tooltip.
 */
const styles = StyleSheet.create({
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginRight: 12 },
  alone: { maxWidth: '75%' },
  cta: { marginLeft: 12, justifyContent: 'center' },
});
