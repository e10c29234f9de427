/*
 * Lays out one key figure of a holding, with icon and name at the left and the value at the right,
 * inside a row that can explain the figure when pressed.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import type { UiHoldingScreenStatsFieldsFragment } from '../../../../graphql/generated/operations';
import { ExplainedRow } from '../../../Strategy/shared/ExplainedRow';

/**
 * The first event is sent when the row is pressed, the second when the link inside the explanation
 * is pressed.
 */
const EVENTS = { pressed: 'strategy-detail-row-info-pressed', disclosed: 'detail-row-disclosure-pressed' };

type Stat = NonNullable<UiHoldingScreenStatsFieldsFragment['performanceStatsMeta']>[number];

/** Key figure. */
export const DetailRow = ({ icon, name, value, valueSecondary, moreInfoCta }: Omit<Stat, 'moreInfo'>) => {
  // Server icons get their color as a fill, so it is read here and passed on.
  const ink = useColorSetting_DEPRECATED('black-white');
  return (
    <ExplainedRow name={name} moreInfo={moreInfoCta} events={EVENTS} hitSlop={12} style={styles.row}>
      <View style={styles.start}>
        {icon && <SduiIcon icon={icon} width={24} height={24} fill={ink} />}
        <VelorText.BodyOne color="text.primary" numberOfLines={2} style={styles.name}>
          {name}
        </VelorText.BodyOne>
      </View>
      <View style={styles.end}>
        <VelorText.BodyOne color="text.primary" numberOfLines={2} style={styles.value}>
          {value}
        </VelorText.BodyOne>
        {valueSecondary ? <VelorText.Caption style={styles.value}>{valueSecondary}</VelorText.Caption> : null}
      </View>
    </ExplainedRow>
  );
};

/**
 * The left side starts from no width and grows, so the value takes the width it needs first and
 * the name wraps within what is left. Digits of equal width keep the values aligned from row to
 * row. An empty second value is dropped by the condition above, because React Native can't render
 * a bare string outside a text element.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
  end: { flexShrink: 1, alignItems: 'flex-end' },
  value: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
