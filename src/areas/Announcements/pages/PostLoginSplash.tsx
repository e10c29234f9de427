import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { closePages } from '../../../core/navigation/commands';
import { getPageKey } from '../../../core/navigation/queries';
import { generalLogger } from '../../../core/reporting/loggers';
import { useDispatch } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiIcon } from '../../../design/server/SduiIcon';
import { SduiImage } from '../../../design/server/SduiImage';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { LoadingComponent } from '../../../design/widgets/loading/LoadingComponent';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { usePostLoginSplashQuery, useSetPostLoginSplashAsSeenMutation } from '../../../graphql/generated/operations';
import { useNavigation } from '../../../navigation/hooks';
import { useSending } from '../../../navigation/useSending';
import { continueOnboardV2 } from '../../Onboarding/shared/continueOnboardV2';
import { passSplash } from '../../Onboarding/shared/passedSplashes';

/** Continues the onboarding and closes the splash, so that the user can't go back to it. */
const continueFrom =
  (page: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(continueOnboardV2());
    if (getPageKey(getState().nav) !== page) dispatch(closePages([page]));
  };

/** Splash that the service shows once, right after a log-in. */
export const PostLoginSplash = () => {
  const dispatch = useDispatch();
  const { isSending, send } = useSending();
  const page = useNavigation().state.key;
  const { data, loading } = usePostLoginSplashQuery();
  const [markAsSeen] = useSetPostLoginSplashAsSeenMutation({ context: SAFE_TO_RETRY });
  const splash = data?.user?.appConfig?.loginSplash;

  const leave = useEffectEvent(() => void dispatch(continueOnboardV2()));
  const isMissing = !splash && !loading;
  useEffect(() => {
    if (isMissing) leave();
  }, [isMissing]);

  if (!splash) return loading && <LoadingComponent />;
  const { splashId, headline, headerImage, howItWorks } = splash;

  /** Continues even if the splash can't be marked as seen. */
  const pressContinue = () =>
    void send(async () => {
      try {
        await markAsSeen({ variables: { splashId: splashId ?? '' } });
      } catch (error) {
        generalLogger.error('A splash could not be marked as seen', error);
        passSplash(splashId);
      }
      return continueFrom(page);
    });
  return (
    <PageContainer name={`PostLoginSplash/${splash.__typename}`}>
      <Templates.Basic>
        <TemplateElements.Header appBarType="none" />
        <TemplateElements.Body>
          <Spacer.V spacing={5} />
          <View style={styles.picture}>
            <SduiImage imageAsset={headerImage} resizeMode="contain" style={styles.size} />
          </View>
          <Spacer.V spacing={6} />
          <VelorText.Heading2 centered>{headline}</VelorText.Heading2>
          <Spacer.V spacing={7} />
          <VelorText.SubtitleOne centered>How It Works</VelorText.SubtitleOne>
          <Spacer.V spacing={3} />
          <BorderedBox style={styles.steps}>
            {howItWorks?.map(({ icon, text }, index) => (
              <View key={index} style={styles.step}>
                {icon && <SduiIcon icon={icon} width={24} height={24} />}
                <VelorText.BodyOne style={styles.text}>{text}</VelorText.BodyOne>
              </View>
            ))}
          </BorderedBox>
          <Spacer.V spacing={5} />
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <VDLButton
            variant="primary"
            text="Continue"
            loading={isSending}
            active={!isSending}
            onPress={pressContinue}
          />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  size: { width: 200, height: 150, borderRadius: 16 },
  steps: { padding: 20, gap: 20 },
  step: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, marginLeft: 16 },
});
