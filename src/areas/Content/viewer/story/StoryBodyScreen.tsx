import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { useSyncStatusBarOnNavigationFocus } from '../../../../design/foundations/theme/statusBar';
import { VelorBackground } from '../../../../design/widgets/backgrounds/VelorBackground';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';
import { useNavigationFocus } from '../../../../navigation/hooks';
import { StoryBody } from './StoryBody';

/** The spinner is seen until the story covers it. */
const StoryBodyScreenBackground = ({ children }: PropsWithChildren) => (
  <VelorBackground.DarkBackground>
    <View style={styles.loading}>
      <Spinner color="white" />
    </View>
    {children}
  </VelorBackground.DarkBackground>
);

const toTheEdge = { body: false };

/** A story as a tall card on black. */
export const StoryBodyScreen = ({ storyUrl, onClose }: { storyUrl: string; onClose: () => void }) => {
  const isFocused = useNavigationFocus();
  useSyncStatusBarOnNavigationFocus(isFocused, 'dark');
  return (
    <SimplePage
      title={false}
      themeMode="dark"
      Background={StoryBodyScreenBackground}
      pad={toTheEdge}
      scroll={toTheEdge}
      Body={
        <View style={styles.stage}>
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

const styles = StyleSheet.create({
  loading: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'center' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: { width: '100%', flexShrink: 1, aspectRatio: 0.5625, borderRadius: 16, overflow: 'hidden' },
  close: { position: 'absolute', top: 16, left: 16 },
});
