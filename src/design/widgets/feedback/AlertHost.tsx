import { useId, useSyncExternalStore } from 'react';
// oxlint-disable-next-line app/no-plain-widgets -- only browsers need it, and they allow any number of modals
import { Modal, StyleSheet, View } from 'react-native';

import { type AlertButton, alertQueue } from '../../../platform/alertQueue';
import { Column, Row } from '../../foundations/layout/Layout';
import { PressableOpacityV2 } from '../../foundations/layout/Pressable';
import { VelorText } from '../../foundations/text/Text';
import { useColor, useLightOrDark } from '../../foundations/theme/colors';

const DIM = { light: 0.2, dark: 0.65 };

type ChoiceProps = { button: AlertButton; beside: boolean; onPress: () => void };

const Choice = ({ button, beside, onPress }: ChoiceProps) => {
  const line = useColor('surface.divider');
  return (
    <PressableOpacityV2 onPress={onPress} style={[styles.choice, beside && styles.beside, { borderColor: line }]}>
      <VelorText.SubtitleTwo color={button.style === 'destructive' ? 'states.danger' : 'text.hyperlink'}>
        {button.text}
      </VelorText.SubtitleTwo>
    </PressableOpacityV2>
  );
};

/** Renders alerts in the browser, above everything else. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(alertQueue.subscribe, alertQueue.current);
  const titleId = useId();
  const surface = useColor('surface.Z1');
  const dim = useLightOrDark(DIM.light, DIM.dark);
  if (!alert) return null;

  const { title, message, buttons } = alert;
  const press = (button: AlertButton) => alertQueue.press(alert, button);
  const wayOut = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
  const beside = buttons.length === 2;
  const Choices = beside ? Row : Column;
  return (
    <Modal visible transparent animationType="fade" onRequestClose={() => wayOut && press(wayOut)}>
      <View style={[styles.page, { backgroundColor: `rgba(0, 0, 0, ${dim})` }]}>
        <View role="alertdialog" aria-labelledby={titleId} style={[styles.card, { backgroundColor: surface }]}>
          <View style={styles.texts}>
            {Boolean(title) && (
              <VelorText.SubtitleOne nativeID={titleId} centered>
                {title}
              </VelorText.SubtitleOne>
            )}
            {Boolean(message) && (
              <VelorText.BodyTwo nativeID={title ? undefined : titleId} centered>
                {message}
              </VelorText.BodyTwo>
            )}
          </View>
          <Choices>
            {buttons.map((button, place) => (
              <Choice key={place} button={button} beside={beside} onPress={() => press(button)} />
            ))}
          </Choices>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 20 },
  card: { width: 300, maxWidth: '100%', borderRadius: 16, overflow: 'hidden' },
  texts: { padding: 20, gap: 8 },
  choice: { minHeight: 48, padding: 12, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1 },
  beside: { flex: 1, borderRightWidth: 1, marginRight: -1 },
});
