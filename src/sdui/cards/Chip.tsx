/*
 * Draws a small pill with a title, an optional icon and an optional action. The background is
 * resolved for the current mode, while text and icon share one colour that ignores the mode.
 * Without an action, the pill has neither a press handler nor the role of a button.
 */
import { Pressable, StyleSheet } from 'react-native';

import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { useTheme } from '../../design/foundations/theme/useTheme';
import { SduiIcon, type ServerIcon } from '../../design/server/SduiIcon';
import { type ByMode, getColorProps } from '../../design/server/uiColor';
import type { UiAction } from '../uiAction/types';
import { useHandleUiAction } from '../uiAction/uiAction';
import { MINT } from './chip.data';

export interface ChipProps {
  icon?: ServerIcon | null;
  title: string | null;
  action?: UiAction | null;
  color?: ByMode<string> | null;
}

/** A coloured pill. Its background is light in both modes, so its text is always dark. */
export const Chip = ({ icon, title, action, color }: ChipProps) => {
  const { mode } = useTheme();
  // The last argument pins the light variant, whatever the current mode is.
  const textColor = useColor('text.primary', undefined, 'light');
  const handleUiAction = useHandleUiAction();
  // MINT stands in only for a missing colour. In dark mode, { light: 'gold', dark: 'orange' }
  // gives orange and { default: 'gold' } gives gold.
  const backgroundColor = color ? getColorProps(color, mode) : MINT;
  return (
    <Pressable
      role={action ? 'button' : undefined}
      onPress={action ? () => handleUiAction(action) : undefined}
      style={[styles.pill, { backgroundColor }]}
    >
      {icon && <SduiIcon icon={icon} color={textColor} />}
      <VelorText.Caption overrideColor={textColor} style={styles.title}>
        {title}
      </VelorText.Caption>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 100,
  },
  title: { fontWeight: '600' },
});
