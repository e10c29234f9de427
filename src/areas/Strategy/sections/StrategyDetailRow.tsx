/*
 * Lays out one fact as a row, with the name on the left and the value on the right. ExplainedRow
 * wraps it and receives the explanation, the press handler and the event names.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { UiStrategySectionDescriptionFieldsFragment } from '../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { ExplainedRow } from '../shared/ExplainedRow';

const EVENTS = { pressed: 'strategy-key-detail-row-info-pressed', disclosed: 'key-detail-row-disclosure-pressed' };

/**
 * The inner NonNullable removes null from the list, the index picks an entry, and the outer one
 * removes null from that entry.
 */
type Detail = NonNullable<NonNullable<UiStrategySectionDescriptionFieldsFragment['details']>[number]>;

/** Key fact of a strategy. */
export const StrategyDetailRow = ({
  name,
  value,
  moreInfoCta,
  uiAction,
}: Pick<Detail, 'name' | 'value' | 'moreInfoCta' | 'uiAction'>) => {
  // A row without an action passes undefined, not an empty handler, so ExplainedRow can tell the
  // two apart.
  const handle = useHandleUiAction();
  return (
    <ExplainedRow
      name={name}
      moreInfo={moreInfoCta}
      onPress={uiAction ? () => void handle(uiAction) : undefined}
      events={EVENTS}
      style={styles.row}
    >
      <View style={styles.name}>
        <VelorText.BodyOne color="text.secondary">{name}</VelorText.BodyOne>
      </View>
      <Spacer.H spacing={4} />
      <View style={styles.value}>
        <VelorText.BodyOne color="text.primary" style={styles.right}>
          {value}
        </VelorText.BodyOne>
      </View>
      {moreInfoCta && (
        <>
          <Spacer.H spacing={2} />
          <VelorIcon.InformationCircle width={20} height={20} colorSetting="text.secondary" />
        </>
      )}
    </ExplainedRow>
  );
};

/**
 * The name fills the width that the value leaves, and a long value can shrink and wrap. The height
 * is a minimum, so the row grows with wrapped text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: 12 },
  name: { flex: 1 },
  value: { flexShrink: 1 },
  right: { textAlign: 'right' },
});
