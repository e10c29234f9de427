/*
 * Plays one video, whose address comes from the route's parameters, over the full page. The player
 * is passed as the page's background and starts by itself, while the back button fades in as
 * content above it. The status bar follows the navigation focus, so the page sets its style in
 * step with being in front.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { useSyncStatusBarOnNavigationFocus } from '../../design/foundations/theme/statusBar';
import { Animations } from '../../design/widgets/animations/Animations';
import { VelorBackground } from '../../design/widgets/backgrounds/VelorBackground';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';
import { useGoBack, useNavigationFocus } from '../../navigation/hooks';
import type { ScreenProps } from '../../navigation/router/navigator';
import { ControlledVideo } from './shared/players/ControlledVideo';

export const FullScreenVideoScreen = ({ navigation }: ScreenProps<'FullScreenVideo'>) => {
  // Wrapped in an arrow function below, so that the press event isn't passed on as an argument.
  const goBack = useGoBack();
  useSyncStatusBarOnNavigationFocus(useNavigationFocus(), 'dark');
  return (
    <VelorBackground.Custom
      showContent
      Background={<ControlledVideo videoUrl={navigation.getParam('videoUrl') ?? ''} autoPlay />}
    >
      <Animations.FadeIn show>
        <View style={styles.back}>
          <Buttons.CircleIcon
            active
            size={36}
            backgroundColorSetting="Buttons.circle.background.darkCircle"
            accessibilityLabel="Back"
            hitSlop={30}
            onPress={() => goBack()}
          >
            <VelorIcon.ChevronLeft width={16} height={16} fill="white" />
          </Buttons.CircleIcon>
        </View>
      </Animations.FadeIn>
    </VelorBackground.Custom>
  );
};

/**
 * `flex-start` keeps the button at the leading edge instead of stretching it across the page.
 */
const styles = StyleSheet.create({ back: { padding: 16, alignItems: 'flex-start' } });
