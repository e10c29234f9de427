/*
 * Draws a list of labelled figures, each with an optional icon, an optional improved value and an
 * optional button for more information. The section maps its rows to row components, and each row
 * picks its colours from its faded flag and its layout from the chip. Presses on the information
 * icon go to the shared UI action handler.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { Pill } from '../../../../design/widgets/basics/Pill';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionStatRowsFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';

/**
 * Type of a single row, taken from the generated query type, so it follows changes to the
 * fragment.
 */
type StatRowProps = NonNullable<UiCashStrategySectionStatRowsFieldsFragment['rows']>[number];

/** Improved value, beside the old one that is struck through. */
const Better = ({ text }: { text: string }) => (
  <Pill
    rounded
    text={text}
    overrideColor={useColor('text.cash')}
    overrideBackgroundColor={`${useColor('assets.cash.core')}1A`}
  />
);

/**
 * A chip marks the value as outdated: with value 3% and chip 4%, the 3% is struck through and the
 * 4% stands beside it in a pill. Without a chip, or with an empty one, the value is shown plain.
 */
const StatRow = ({ faded, icon, label, value, chip, moreInfo }: StatRowProps) => {
  const handleUiAction = useHandleUiAction();
  // This is a colour name for the text components and VelorIcon to look up, whereas SduiIcon below
  // gets a colour that useColor has already resolved.
  const color = faded ? 'text.tertiary' : 'text.primary';
  const iconColor = useColor(faded ? 'text.tertiary' : 'icon.primary');
  // Shared by both branches below: a faded row shows the bare icon, which can't be pressed, and
  // other rows wrap it in a button. The icon is small, so the button widens its touch area with
  // hitSlop and carries a label for screen readers.
  const infoIcon = <VelorIcon.InformationCircle width={13} height={13} colorSetting={color} />;
  return (
    <Row.SpaceBetween style={styles.row}>
      <View style={styles.start}>
        {icon && <SduiIcon icon={icon} width={20} height={20} color={iconColor} />}
        <VelorText.BodyOne color={color} style={styles.label}>
          {label}
        </VelorText.BodyOne>
      </View>
      <View style={styles.end}>
        <VelorText.BodyOne color={color} style={chip ? styles.struck : undefined}>
          {value}
        </VelorText.BodyOne>
        {chip ? <Better text={chip} /> : null}
        {moreInfo &&
          (faded ? (
            infoIcon
          ) : (
            <PressableOpacityV2
              accessibilityLabel="More information"
              onPress={() => void handleUiAction(moreInfo)}
              hitSlop={10}
            >
              {infoIcon}
            </PressableOpacityV2>
          ))}
      </View>
    </Row.SpaceBetween>
  );
};

/**
 * Rows are keyed by position, and missing rows give an empty container.
 */
export const UiCashStrategySectionStatRows = ({
  section: { rows },
}: {
  section: UiCashStrategySectionStatRowsFieldsFragment;
}) => (
  <VelorPadded horizontalOnly useFlex={false} style={styles.rows}>
    {rows?.map((row, index) => (
      <StatRow key={index} {...row} />
    ))}
  </VelorPadded>
);

/**
 * The label side may shrink and the value side may not, so a long label wraps while value, pill
 * and icon keep their width.
 */
const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { gap: 12 },
  start: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  label: { flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
});
