/*
 * Frames a story on a dark page, as a centered card with a close button in its top left corner.
 * The screen's focus drives both the status bar and the sound: while another page covers this one,
 * the story stays mounted but muted. What closing does is up to the caller, through `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { useSyncStatusBarOnNavigationFocus } from '../../../../design/foundations/theme/statusBar';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { ScreenReaderHeading } from '../../../../design/widgets/basics/ScreenReaderHeading';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { useNavigationFocus } from '../../../../navigation/hooks';
import { StoryBody } from './StoryBody';

/**
 * Serves for padding and scrolling alike, since the card fits itself into the space of the body.
 */
const exceptBody = { body: false };

type StoryBodyScreenProps = { title?: string; storyUrl: string; onClose: () => void };

/** A story as a tall card on black. */
export const StoryBodyScreen = ({ title = 'Story', storyUrl, onClose }: StoryBodyScreenProps) => {
  const isFocused = useNavigationFocus();
  useSyncStatusBarOnNavigationFocus(isFocused, 'dark');
  // The close button comes after `StoryBody`, so that it is drawn over the web page.
  return (
    <SimplePage
      title={false}
      themeMode="dark"
      Background={VelorBackground.DarkBackground}
      pad={exceptBody}
      scroll={exceptBody}
      Body={
        <View style={styles.centered}>
          <ScreenReaderHeading text={title} />
          <View style={styles.card}>
            <StoryBody storyUrl={storyUrl} muteAudio={!isFocused} />
            <View style={styles.close}>
              <Buttons.CircleIcon
                active
                size={32}
                backgroundColorSetting="ModalNav.buttonBackground"
                accessibilityLabel="Close"
                hitSlop={50}
                onPress={onClose}
              >
                <VelorIcon.Close width={16} height={16} fill="white" />
              </Buttons.CircleIcon>
            </View>
          </View>
        </View>
      }
    />
  );
};

/**
 * The ratio 0.5625 is 9:16, so a width of 360 asks for a height of 640. `flexShrink` lets the card
 * get lower on a short screen, and `overflow` clips the web page to the rounded corners.
 */
const styles = StyleSheet.create({
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%', flexShrink: 1, aspectRatio: 0.5625, borderRadius: 16, overflow: 'hidden' },
  close: { position: 'absolute', top: 16, left: 16 },
});
