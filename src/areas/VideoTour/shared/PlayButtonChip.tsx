import { StyleSheet } from 'react-native';

import { Icon } from '../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { filmColors } from './players/colors.data';

type PlayButtonChipProps = { onPress: () => void; mediaButtonLabel: string; onTapTrack?: () => void };

/** Labelled play button on a video. */
export const PlayButtonChip = ({ onPress, mediaButtonLabel, onTapTrack }: PlayButtonChipProps) => {
  const press = () => {
    onPress();
    onTapTrack?.();
  };
  return (
    <PressableOpacityV2 onPress={press} style={styles.pill}>
      <VelorText.Button color="text.onMedia">{mediaButtonLabel}</VelorText.Button>
      <Icon.PlayVideoHollowV2 color="white" height={24} />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 20,
    backgroundColor: filmColors.chip,
  },
});
