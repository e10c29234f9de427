import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { useReportAppStartTiming } from '../../../core/appStart';
import { ENABLE_WELCOME_SCREEN_V3 } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { BackgroundAnimation } from './BackgroundAnimation';
import { BottomControls } from './BottomControls';
import { WelcomeScreen } from './WelcomeScreen';

/** First page for signed-out users. */
export const WelcomeV2 = ({ navigation }: ScreenProps<'Welcome'>) => {
  const dispatch = useDispatch();
  useReportAppStartTiming({ metricSuffix: 'welcome_rendered', shouldReport: true });
  if (useFeatureFlag(ENABLE_WELCOME_SCREEN_V3, false)) return <WelcomeScreen />;
  return (
    <FullStoryView name="Welcome" trackRendered fillParent>
      <BackgroundAnimation />
      <SafeAreaView style={styles.content}>
        <BottomControls
          logo={navigation.getParam('logo')}
          signUp={() => dispatch(goto('SignupEmailV2'))}
          logIn={() => dispatch(goto('Login'))}
        />
      </SafeAreaView>
    </FullStoryView>
  );
};

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'flex-end' } });
