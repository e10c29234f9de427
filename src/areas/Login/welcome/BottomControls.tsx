import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import type { WelcomeContent } from '../../../core/signIn/welcomeContent';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import { Animations } from '../../../design/widgets/animations/Animations';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { SPLASH_HIDE_DELAY } from '../../../navigation/splash/SplashOverlay';

const motion = { animate: true, instant: false, duration: 500 };

/** Slides in from below after the splash screen. */
const Appearing = ({ after, children }: PropsWithChildren<{ after: number }>) => {
  const delay = SPLASH_HIDE_DELAY + after;
  return (
    <Animations.Translate {...motion} fromValue={25} toValue={0} delay={delay}>
      <Animations.Fade {...motion} delay={delay}>
        {children}
      </Animations.Fade>
    </Animations.Translate>
  );
};

type BottomControlsProps = { signUp: () => void; logIn: () => void; logo?: WelcomeContent['logo'] };

export const BottomControls = ({ signUp, logIn, logo }: BottomControlsProps) => {
  const track = useTrackEvent();
  return (
    <VelorPadded flex={0}>
      <Appearing after={800}>
        <View style={styles.logo}>
          {logo && <SduiImage imageAsset={{ assetUri: logo }} width={100} height={32} accessibilityLabel="Velor" />}
        </View>
      </Appearing>
      <Spacer.V spacing={5} />
      <Appearing after={1000}>
        <VelorText.Heading3 centered>Your Private Wealth Experience</VelorText.Heading3>
      </Appearing>
      <Spacer.V spacing={6} />
      <Appearing after={1400}>
        <Buttons.Primary
          active
          text="Join Us"
          onPress={() => {
            void track('get-started', { text: 'Join Us' });
            signUp();
          }}
        />
        <Spacer.V spacing={3} />
        <VDLButton
          variant="tertiary"
          text="Log In"
          onPress={() => {
            void track('login', { text: 'Log In' });
            logIn();
          }}
        />
      </Appearing>
    </VelorPadded>
  );
};

const styles = StyleSheet.create({ logo: { alignItems: 'center' } });
