/*
 * Lists questions as pressable rows under a heading, with a divider between neighbours. Each row
 * passes its own action to the shared UI action handler, and the answers themselves are not part
 * of this section. Missing rows leave just the heading.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiCashStrategySectionFaqFieldsFragment } from '../../../../graphql/generated/operations';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';

/**
 * The divider is drawn before each row but the first, so three rows get two dividers and none
 * stands at the top or bottom. Rows are keyed by position. A row whose action is null is still
 * shown, but its pressable is not active.
 */
export const UiCashStrategySectionFAQ = ({
  section: { title, rows },
}: {
  section: UiCashStrategySectionFaqFieldsFragment;
}) => {
  const handleUiAction = useHandleUiAction();
  // Resolved once here, since a hook must not be called inside the loop over the rows.
  const color = useColor('text.primary');
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.SubtitleOne role="heading">{title}</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      {rows?.map(({ label, icon, action }, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <PressableOpacityV2 active={action !== null} onPress={() => handleUiAction(action)} style={styles.row}>
            <VelorText.BodyOne color="text.primary" style={styles.label}>
              {label}
            </VelorText.BodyOne>
            {icon && <SduiIcon icon={icon} width={16} height={16} color={color} />}
          </PressableOpacityV2>
        </Fragment>
      ))}
    </VelorPadded>
  );
};

/**
 * The label takes the free width and so pushes the icon to the right edge. Long questions can grow
 * a row beyond its minimum height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 12 },
  label: { flex: 1 },
});
