/*
 * A solid card with an arrow and a message, whose press runs the action of the notification. It
 * has no picture, so it uses the plain container directly and handles the press itself. It passes
 * no seen variant either, so it looks the same before and after a visit.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorColors } from '../../../../design/foundations/theme/legacyPalette.data';
import { NotificationCardContainerBase } from '../../../../sdui/cards/NotificationCard';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import type { CardProps } from './types';

/** Last card of the strip, which leads to more content. */
export const TerminalCard = ({ item, section }: CardProps<'TerminalNotificationPayload'>) => {
  const handleUiAction = useHandleUiAction();
  // Missing card data only leaves the message empty. The arrow and the press still work, because
  // the action belongs to the notification and not to the payload.
  return (
    <PressableOpacityV2 onPress={() => void handleUiAction(item.action)} style={styles.pressable}>
      <NotificationCardContainerBase>
        <View style={styles.panel}>
          <Icon.RightArrowInCircle width={36} height={36} fill="white" />
          <VelorText.SubtitleTwo centered color="text.onMedia">
            {section.terminalCard?.message}
          </VelorText.SubtitleTwo>
        </View>
      </NotificationCardContainerBase>
    </PressableOpacityV2>
  );
};

/**
 * Both the pressable and the panel stretch, so the whole card is coloured and reacts to a press.
 */
const styles = StyleSheet.create({
  pressable: { flex: 1 },
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 17,
    padding: 12,
    backgroundColor: VelorColors.purple[400],
  },
});
