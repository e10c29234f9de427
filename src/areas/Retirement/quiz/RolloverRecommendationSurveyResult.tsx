import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { gotoRolloverEntry } from '../../../core/navigation/places';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { ErrorSimplePage } from '../../../design/widgets/error-pages/ErrorSimplePage';
import {
  type RolloverRecommendationFormResultQuery,
  useRolloverRecommendationFormResultQuery,
} from '../../../graphql/generated/operations';
import { useForceGoHome } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { ContentfulRichTextRender } from '../../../sdui/richText/ContentfulRichTextRender';
import { openNewChat } from '../../Support/shared/chat';
import { approved, inReview, notRecommended } from './drawings';
import { backToFundingType } from './navigation';
import { QuizLoading } from './QuizLoading';
import { QuizPage } from './QuizPage';

type Result = NonNullable<RolloverRecommendationFormResultQuery['rolloverRecommendationFormResult']>;

const NAME = 'Rollover Recommendation Result';

const BackToHome = () => <VDLButton variant="primary" text="Back to Home" onPress={useForceGoHome()} />;

const Label = ({ text }: { text: string }) => (
  <>
    <Spacer.V spacing={8} />
    <VelorText.SubtitleTwo>{text}</VelorText.SubtitleTwo>
    <Spacer.V spacing={3} />
  </>
);

type Acknowledgement = NonNullable<Result['fiduciaryAcknowledgementRichText']>;

const Approved = ({ acknowledgement }: { acknowledgement: Acknowledgement | null }) => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const accept = () => {
    void track('rollover-recommendation-survey--button-tap', { componentId: 'BeginRolloverButton' });
    void dispatch(backToFundingType());
  };
  return (
    <QuizPage
      name={NAME}
      drawing={approved}
      title="Good news! Looks like a rollover with Velor is in your best interest."
      subtitle="Please accept your Fiduciary Acknowledgement."
      footer={!acknowledgement && <BackToHome />}
    >
      {acknowledgement && (
        <>
          <Label text="Fiduciary Acknowledgement" />
          <BorderedBox style={styles.acknowledgement}>
            <ContentfulRichTextRender richText={acknowledgement} />
          </BorderedBox>
          <Spacer.V spacing={6} />
          <VDLButton variant="primary" text="Accept" onPress={accept} />
        </>
      )}
    </QuizPage>
  );
};

const WayOut = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Buttons.Text
    text={text}
    textColor="text.primary"
    rightIcon="ArrowForward"
    paddingVertical={16}
    style={styles.way}
    onPress={onPress}
  />
);

const Rejected = () => {
  const dispatch = useDispatch();
  return (
    <QuizPage
      name={NAME}
      drawing={notRecommended}
      title="We do not recommend a rollover with Velor."
      footer={<BackToHome />}
    >
      <Spacer.V spacing={3} />
      <VelorText.BodyOne color="text.secondary">
        We understand that everyone&apos;s financial situation is unique. Unfortunately, based on your responses,
        rolling over your account may not be the best option for you at this time. Our team is here to help, so feel
        free to <VelorUnderline onPress={() => void logFailure(dispatch(openNewChat()))}>reach out</VelorUnderline> for
        personalized guidance and support.
      </VelorText.BodyOne>
      <Label text="What Now?" />
      <WayOut text="Rollover a different account" onPress={() => dispatch(gotoRolloverEntry())} />
      <WayOut text="Invest in your IRA from another source" onPress={() => void dispatch(backToFundingType())} />
    </QuizPage>
  );
};

/** Result of the survey. Each result has its own buttons. */
export const RolloverRecommendationSurveyResult = ({
  navigation,
}: ScreenProps<'FundingV3/IRA/RolloverRecommendationSurveyResult'>) => {
  const { data, loading, refetch } = useRolloverRecommendationFormResultQuery({
    variables: { rolloverRecommendationId: navigation.getParam('rolloverRecommendationId') },
    fetchPolicy: 'network-only',
  });
  const result = data?.rolloverRecommendationFormResult;
  if (!result) return loading ? <QuizLoading /> : <ErrorSimplePage retry={refetch} />;
  switch (result.recommendationStatus) {
    case 'APPROVED':
      return <Approved acknowledgement={result.fiduciaryAcknowledgementRichText} />;
    case 'REJECTED':
      return <Rejected />;
    case 'PENDING':
      return (
        <QuizPage
          name={NAME}
          drawing={inReview}
          title="Your rollover recommendation requires a personal touch!"
          subtitle="Based on your responses, a manual review by our experts is needed to determine your best course of action. We'll be in touch shortly with a tailored recommendation for you."
          footer={<BackToHome />}
        />
      );
    default:
      return <QuizPage name={NAME} title="" footer={<BackToHome />} />;
  }
};

const styles = StyleSheet.create({
  acknowledgement: { padding: 16 },
  way: { alignSelf: 'flex-start', justifyContent: 'flex-start' },
});
