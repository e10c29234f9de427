import { StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../core/store/hooks';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { FragmentSduiIcon } from '../../../design/server/SduiIcon';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { WaitingPage } from '../../../design/widgets/error-pages/WaitingPage';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import type { DocumentType } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { Markdown } from '../../../sdui/markdown/Markdown';
import { YieldWidget } from '../shared/yield/YieldWidget';
import { gotoYieldboxOptInNextScreen } from './gotoYieldboxOptInNextScreen';
import { anyAccount, YieldboxOptInIntroQuery } from './queries';
import { useRequiredYieldbox } from './useRequiredYieldbox';

type Intro = NonNullable<DocumentType<typeof YieldboxOptInIntroQuery>['yieldboxOptInIntro']>;

const HowItWorks = ({ header, steps }: NonNullable<Intro['howItWorks']>) => (
  <>
    <VelorText.SubtitleOne role="heading" centered>
      {header?.title}
    </VelorText.SubtitleOne>
    <Spacer.V spacing={4} />
    {steps?.length ? (
      <BorderedBox style={styles.steps}>
        {steps.map(({ icon, text }, index) => (
          <Row key={index} style={styles.step}>
            {icon && <FragmentSduiIcon icon={icon} width={15} height={15} />}
            <VelorText.BodyTwo style={styles.text}>{text}</VelorText.BodyTwo>
          </Row>
        ))}
      </BorderedBox>
    ) : null}
  </>
);

/** Explains what Yieldbox pays and how it works, before the form. */
export const YieldboxOptInFlowIntroScreen = ({ navigation }: ScreenProps<'YieldboxPromo/OptInIntro'>) => {
  useRequiredYieldbox();
  const dispatch = useDispatch();
  const query = useQuery(YieldboxOptInIntroQuery, { variables: anyAccount, notifyOnNetworkStatusChange: true });
  const intro = query.data?.yieldboxOptInIntro;
  if (!intro) return <WaitingPage name="OptinIntro" query={query} />;
  const handleContinue = () =>
    dispatch(
      gotoYieldboxOptInNextScreen({ currentScreen: 'IntroScreen', accountId: navigation.getParam('accountId') }),
    );
  return (
    <PageContainer name="YieldboxPromo/OptInIntro">
      <Templates.Basic>
        <TemplateElements.Header />
        <TemplateElements.Body>
          <View>
            <YieldWidget yieldValue={intro.yield?.yield} subtitle="Highest Yield" />
            <VelorText.Heading2 centered>{intro.header?.title}</VelorText.Heading2>
            <Spacer.V spacing={8} />
            {intro.howItWorks && <HowItWorks {...intro.howItWorks} />}
            {intro.disclaimer ? (
              <>
                <Spacer.V spacing={5} />
                <Markdown center baseTextComponent={VelorText.Caption}>
                  {intro.disclaimer}
                </Markdown>
              </>
            ) : null}
          </View>
        </TemplateElements.Body>
        <TemplateElements.Footer style={{ paddingTop: 12 }}>
          <Buttons.Primary active text="Continue" onPress={handleContinue} />
        </TemplateElements.Footer>
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  steps: { padding: 20, gap: 16, borderRadius: 8 },
  step: { gap: 12 },
  text: { flex: 1 },
});
