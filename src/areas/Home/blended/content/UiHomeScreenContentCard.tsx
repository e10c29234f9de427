/*
 * Shows a card from server data whose picture, title and text form one pressable area above two
 * buttons. A press on that area or on the right button runs the primary action, while the left
 * button runs the secondary action or, if there is none, just dismisses. Dismissal goes through
 * the shared state of dismissed cards, which the card reads back by contentId to hide itself.
 */
import { StyleSheet, View } from 'react-native';

import { postContentSeen } from '../../../../core/store/accountRequests';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Flex } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { ContentImage } from '../../../../design/server/ContentImage';
import { useSduiImageAssetUri } from '../../../../design/server/SduiImage';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import type { UiHomeScreenContentCardFieldsFragment } from '../../../../graphql/generated/operations';
import { dismissCard, useIsCardDismissed } from '../../../../sdui/cards/dismissedCards';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';

type Card = UiHomeScreenContentCardFieldsFragment;

/** A picture to play, a title and a text over two buttons. */
export const UiHomeScreenContentCard = ({ data }: { data: Card }) => {
  const { contentId, contentCardAction: action, contentCardSecondaryAction: secondaryAction } = data;
  const isDismissed = useIsCardDismissed(contentId);
  const dispatch = useDispatch();
  const handleUiAction = useHandleUiAction();
  // Without a uri the whole picture column is left out, play icon included, and the texts take the
  // full width.
  const uri = useSduiImageAssetUri(data.contentCardImage);
  const backgroundColor = useColor('surface.Z2');
  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // on the one after the card has been dismissed.
  if (isDismissed) return null;

  // Starts the report that the content was seen, then dismisses the card without waiting for the
  // outcome. A card without contentId has nothing to report, but still goes to dismissCard.
  const dismiss = () => {
    if (contentId) void logFailure(dispatch(postContentSeen(contentId, 'content')));
    dismissCard(contentId);
  };
  // Shared by both buttons and the card itself. The dismissal comes first if the chosen action
  // asks for it, then the action is handed on. With a null action nothing is dismissed and
  // handleUiAction receives undefined.
  const run = (chosen: Card['contentCardAction']) => {
    if (chosen?.shouldDismissCard) dismiss();
    handleUiAction(chosen?.action);
  };
  return (
    <View style={styles.block}>
      <PressableOpacityV2 onPress={() => run(action)} style={[styles.card, { backgroundColor }]}>
        {uri && (
          <View style={styles.picture}>
            <ContentImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <VelorIcon.PlayCircle width={32} height={32} colorSetting="text.onMedia" />
          </View>
        )}
        <View style={styles.texts}>
          <VelorText.SubtitleTwo>{data.contentCardTitle}</VelorText.SubtitleTwo>
          <VelorText.BodyTwo color="text.secondary">{data.contentCardText}</VelorText.BodyTwo>
        </View>
      </PressableOpacityV2>
      <View style={styles.buttons}>
        <Flex>
          <VDLButton
            variant="tertiary"
            text={secondaryAction?.text || 'Dismiss'}
            onPress={secondaryAction ? () => run(secondaryAction) : dismiss}
            style={styles.button}
          />
        </Flex>
        <Flex>
          <VDLButton variant="tertiary" text={action?.text ?? ''} onPress={() => run(action)} style={styles.button} />
        </Flex>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { marginTop: 12 },
  card: { flexDirection: 'row', minHeight: 72, borderRadius: 12, overflow: 'hidden' },
  picture: { width: 72, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, padding: 12, gap: 4 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 4 },
  button: { paddingHorizontal: 8 },
});
