import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { screen, useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { SduiImage } from '../../../design/server/SduiImage';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { type IntroScreenCopyQuery, useIntroScreenCopyQuery } from '../../../graphql/generated/operations';
import { ErrorBoundary } from '../../../navigation/boundaries/ErrorBoundary';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { openFundingFlow } from '../shared/startFundingFlow';
import { PrettyBackground } from './PrettyBackground';

type Copy = NonNullable<IntroScreenCopyQuery['introScreenCopy']>;

const NAME = 'RecPortfolioIntro';

type WhyDrawerProps = { copy: Copy['drawerCopy']; show: boolean; onDismiss: () => void };

const WhyDrawer = ({ copy, show, onDismiss }: WhyDrawerProps) => {
  const track = useTrackEvent();
  const close = () => {
    void track('clicked-got-it', { Current_screen: 'WhyDiversificationMattersModal' });
    onDismiss();
  };
  return (
    <Drawer
      show={show}
      onDismiss={onDismiss}
      title={copy?.title ?? undefined}
      header={
        <>
          <VelorText.SubtitleTwo color="text.hyperlink">{copy?.eyebrow}</VelorText.SubtitleTwo>
          <Spacer.V spacing={2} />
        </>
      }
    >
      {copy?.list?.map(({ header, body, icon }, index) => (
        <View key={index} style={styles.reason}>
          {icon && <SduiImage imageAsset={icon} width={32} height={32} />}
          <View style={styles.texts}>
            <VelorText.SubtitleOne>{header}</VelorText.SubtitleOne>
            <VelorText.BodyOne color="text.secondary">{body}</VelorText.BodyOne>
          </View>
        </View>
      ))}
      <Spacer.V spacing={8} />
      <VDLButton variant="primary" text={copy?.ctaText ?? ''} onPress={close} />
    </Drawer>
  );
};

const Intro = ({ copy }: { copy: Copy }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const explain = () => {
    void track('clicked-why-diversification-matter', { Current_screen: NAME });
    toggle();
  };
  const start = () => {
    void track('clicked-lets-begin', { Current_screen: NAME });
    void dispatch(openFundingFlow('default-funding-flow'));
  };
  return (
    <PageContainer name="Portfolio Rec Intro">
      <Templates.Basic Background={PrettyBackground}>
        <TemplateElements.Header appBarType="none">
          <AppBar.ConnectedBackRow />
        </TemplateElements.Header>
        <TemplateElements.Body style={styles.centred}>
          <VelorText.Heading1>{copy.title}</VelorText.Heading1>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne color="text.secondary">{copy.subtitle}</VelorText.BodyOne>
          <Spacer.V spacing={6} />
          <PressableOpacityV2 onPress={explain} hitSlop={12} style={styles.why}>
            <VelorText.SubtitleOne color="accent.core">{copy.openDrawerText}</VelorText.SubtitleOne>
            <VelorIcon.ArrowForward width={20} height={20} colorSetting="accent.core" />
          </PressableOpacityV2>
        </TemplateElements.Body>
        <TemplateElements.Footer>
          <VDLButton variant="primary" text={copy.ctaText ?? ''} onPress={start} />
        </TemplateElements.Footer>
      </Templates.Basic>
      <WhyDrawer copy={copy.drawerCopy} show={isOpen} onDismiss={toggle} />
    </PageContainer>
  );
};

/** Explains the benefit of a diversified portfolio, and starts the flow that recommends one. */
export const PortfolioRecFlowIntro = ({ navigation }: ScreenProps<'PortfolioRecommendation/Intro'>) => {
  const dispatch = useDispatch();
  const previousScreen = navigation.getParam('previousScreen') ?? '';
  const { data, loading, refetch } = useIntroScreenCopyQuery();
  const copy = data?.introScreenCopy;
  useEffect(() => {
    void dispatch(screen(NAME, { previous_screen: previousScreen }));
    void logFailure(dispatch(admin.fetchProfiles()));
    // oxlint-disable-next-line react/exhaustive-deps -- tracked once for each visit
  }, []);

  if (!copy && loading) {
    return (
      <PrettyBackground>
        <Spinner flex={1} />
      </PrettyBackground>
    );
  }
  if (!copy) return <ErrorSimplePage retry={refetch} />;
  return (
    <ErrorBoundary
      fallback={<ErrorSimplePage />}
      tags={{ service: 'Investing', feature: 'PortfolioRecommendationIntroScreen' }}
    >
      <Intro copy={copy} />
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  why: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reason: { flexDirection: 'row', gap: 16, marginTop: 24 },
  texts: { flex: 1, gap: 4 },
});
