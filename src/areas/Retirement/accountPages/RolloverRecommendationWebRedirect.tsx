import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { useForceGoHome } from '../../../navigation/hooks';
import { upload } from '../quiz/drawings';
import { QuizPage } from '../quiz/QuizPage';
import { webAddress } from '../webAddress';

/** Leads to the web site: statements can't be uploaded in the app. */
export const RolloverRecommendationWebRedirect = () => (
  <QuizPage
    name="Rollover Recommendation Web Redirect"
    canGoBack
    drawing={upload}
    title="We’ll need you to upload an account statement to transfer your funds."
    subtitle={`Currently, account statement upload is only available on desktop. Complete your rollover on ${webAddress}.`}
    footer={<VDLButton variant="primary" text="Back to Home" onPress={useForceGoHome()} />}
  />
);
