import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { checklist } from './drawings';
import { useGoToRolloverRecommendationSurvey } from './navigation';
import { QuizPage } from './QuizPage';

export const RolloverRecommendationSurveyIntro = () => {
  const begin = useGoToRolloverRecommendationSurvey();
  return (
    <QuizPage
      name="Rollover Recommendation Intro"
      canGoBack
      drawing={checklist}
      title="Let’s see if a rollover is in your best interest."
      subtitle="To make a rollover recommendation, we need some additional information from you."
      footer={
        <>
          <VDLButton variant="primary" text="Begin Quiz" onPress={begin} />
          <Spacer.V spacing={3} />
          <VelorText.Caption centered color="text.primary">
            If we determine that a rollover is not in your best interest, you will be ineligible to rollover your
            account.
          </VelorText.Caption>
        </>
      }
    />
  );
};
