import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../design/foundations/icons/Icon';
import { touchOnly, PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { useAskVelorAnything } from '../shared/questions/useAskVelorAnything';
import { TextButton } from './questionButtons';

/** Invitation to ask a question, shown when there are too few questions. */
export const MivoTerminalCard = () => {
  const { openAskVelorAnythingFeedbackModal } = useAskVelorAnything();
  return (
    <View>
      <PressableOpacityV2 {...touchOnly} onPress={openAskVelorAnythingFeedbackModal}>
        <BorderedBox style={styles.card}>
          <Icon.Question />
        </BorderedBox>
      </PressableOpacityV2>
      {/* Overlays the card: screen readers can't reach a button inside another. */}
      <View style={styles.button}>
        <TextButton />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { height: 140, padding: 20, alignItems: 'center' },
  button: { position: 'absolute', bottom: 20, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
});
