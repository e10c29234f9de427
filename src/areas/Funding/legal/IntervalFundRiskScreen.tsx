import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { back } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useFendoEnabled } from '../../../design/foundations/theme/colors';
import { illustration } from '../../../design/server/illustration';
import { SduiImage, type ServerImage } from '../../../design/server/SduiImage';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { BackButton } from '../../../design/widgets/buttons/BackButton';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Waiting } from '../../../design/widgets/error-pages/Waiting';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import { TemplateElements, Templates } from '../../../design/widgets/page/templates';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useNavigating } from '../shared/useNavigating';
import { DisclosuresDrawer, FAQDrawer } from './IntervalFundDrawers';
import { IntervalRiskWithdrawalTable } from './intervalFunds/IntervalRiskWithdrawalTable';
import { useIntervalFundRisk } from './intervalFunds/useIntervalFundRisk';
import { useFlowKind } from './useFlowKind';

const Current_screen = 'fundingv3/WithdrawalRestrictions';

const delay = illustration('small-108/delay-withdrawal_108');

const Illustration = ({ asset }: { asset: ServerImage | null }) => {
  const image = useFendoEnabled() ? delay : asset;
  return image && <SduiImage imageAsset={image} width={100} height={100} style={styles.illustration} />;
};

type Risk = ReturnType<typeof useIntervalFundRisk>;

const Content = ({ content, rows }: { content: NonNullable<Risk['content']>; rows: Risk['rows'] }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const flowType = useFlowKind();
  const { navigateToNextScreen } = useFundingFlowContext();
  const { isNavigating, navigate } = useNavigating();
  const [showFaqDrawer, setShowFaqDrawer] = useState(false);
  const [showDisclosuresDrawer, setShowDisclosuresDrawer] = useState(false);

  const openQuestions = () => {
    void track('tapped-view-faq', { Current_screen, flowType });
    setShowFaqDrawer(true);
  };
  const acknowledgeIntervalFundRisk = () => {
    const Strategies = rows?.map(({ strategyKey }) => strategyKey) ?? '';
    void track('tapped-acknowledge-restrictions', { Current_screen, Strategies, flowType });
    navigate(navigateToNextScreen);
  };
  return (
    <>
      <TemplateElements.Header appBarType="none">
        <AppBar.CenteredTitleRow
          verticalAlign="center"
          left={<BackButton onPress={() => dispatch(back())} />}
          right={
            <VelorText.Button color="text.hyperlink" onPress={openQuestions} hitSlop={16}>
              View FAQ
            </VelorText.Button>
          }
        />
      </TemplateElements.Header>
      <TemplateElements.Body>
        <Spacer.V spacing={3} />
        <Illustration asset={content.headerAsset} />
        <Spacer.V spacing={5} />
        <VelorText.Heading2>{content.header}</VelorText.Heading2>
        <Spacer.V spacing={3} />
        <VelorText.BodyOne color="text.secondary">
          {`${content.subheader} `}
          <PressableOpacityV2
            aria-label={content.disclosuresDrawer?.header ?? ''}
            onPress={() => setShowDisclosuresDrawer(true)}
            hitSlop={16}
          >
            <VelorIcon.InformationCircle width={16} height={16} colorSetting="text.tertiary" />
          </PressableOpacityV2>
        </VelorText.BodyOne>
        <Spacer.V spacing={7} />
        <IntervalRiskWithdrawalTable />
        <Spacer.V spacing={5} />
      </TemplateElements.Body>
      <TemplateElements.Footer variant="bordered">
        <VDLButton
          variant="primary"
          text="Acknowledge & Continue"
          loading={isNavigating}
          onPress={acknowledgeIntervalFundRisk}
        />
      </TemplateElements.Footer>
      <FAQDrawer {...{ showFaqDrawer, setShowFaqDrawer }} content={content.frequentlyAskedQuestionDrawer} />
      <DisclosuresDrawer {...{ showDisclosuresDrawer, setShowDisclosuresDrawer }} content={content.disclosuresDrawer} />
    </>
  );
};

/** Warns that part of the money can't be withdrawn at any time. "Continue" accepts it. */
export const IntervalFundRiskScreen = () => {
  const { content, rows, ...waited } = useIntervalFundRisk();
  return (
    <PageContainer name="FundingV3/IntervalFundRisk">
      <Templates.Basic>
        {content ? (
          <Content content={content} rows={rows} />
        ) : (
          <>
            <TemplateElements.Header />
            <TemplateElements.Body>
              <Waiting {...waited} />
            </TemplateElements.Body>
          </>
        )}
      </Templates.Basic>
    </PageContainer>
  );
};

const styles = StyleSheet.create({ illustration: { width: 100, height: 100, borderRadius: 4 } });
