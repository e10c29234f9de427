/*
 * Renders the closing page of the tour on the dark theme: a centred logo and greeting, then one
 * button that leaves and one that opens the feedback form. The primary button and the close icon
 * both call onExit, so the caller handles leaving in one place. The onMount callback goes through
 * useWhenSeen and is therefore tied to navigation focus.
 */
import { StyleSheet, View } from 'react-native';

import { useUserName } from '../../../../core/user/selectors';
import { VelorLogo } from '../../../../design/foundations/icons/VelorLogo';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { useSyncStatusBarOnMount } from '../../../../design/foundations/theme/statusBar';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { SceneExitIcon } from '../scene/SceneHeader';
import { SubmitFeedbackButton } from './feedback';
import { MagicMomentButtons } from './MagicMomentButtons';
import { useWhenSeen } from './useWhenSeen';

/** Last page of the tour. */
export const AllChaptersComplete = ({ onMount, onExit }: { onMount: () => void; onExit: () => void }) => {
  useSyncStatusBarOnMount('dark');
  // Despite its name, onMount does not run on mounting as such. A page that is mounted behind
  // another one reports itself when it first gets focus, and not again when focus returns.
  useWhenSeen(onMount);
  // The name may be missing. The heading then ends after "speed", without a dangling comma.
  const name = useUserName();
  return (
    <ThemeContext.DarkProvider>
      <VelorBackground>
        <VelorPadded>
          <View style={styles.middle}>
            <VelorLogo />
            <Spacer.V spacing={8} />
            <View style={styles.texts}>
              <VelorText.Heading2 style={styles.centred}>
                {`You're up to speed${name ? `, ${name}` : ''}`}
              </VelorText.Heading2>
              <Spacer.V spacing={3} />
              <VelorText.BodyOne color="text.secondary" style={styles.centred}>
                We hope you have a better idea of how we can help grow your wealth.
              </VelorText.BodyOne>
            </View>
          </View>
          <MagicMomentButtons.Primary text="Back Home" onPress={onExit} />
          <Spacer.V spacing={3} />
          <SubmitFeedbackButton />
        </VelorPadded>
        <View style={styles.exit}>
          <SceneExitIcon onPress={onExit} />
        </View>
      </VelorBackground>
    </ThemeContext.DarkProvider>
  );
};

/**
 * The middle block takes the free height and so pushes the buttons to the bottom. The exit icon is
 * out of the flow and does not shift the centred content.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { maxWidth: 280 },
  centred: { textAlign: 'center' },
  exit: { position: 'absolute', top: 8, left: 20 },
});
