import { logFailure } from '../../../core/store/logFailure';
import { VelorText } from '../../../design/foundations/text/Text';
import { useAskVelorFeedQuery } from '../../../graphql/generated/operations';
import { FeedbackModal } from '../../Settings/shared/feedback/FeedbackModal';
import { useAskVelorAnything } from '../shared/questions/useAskVelorAnything';
import { FEED } from './feed.data';

/** A question for the investment team. */
export const AskVelorModal = ({ onExit }: { onExit: () => void }) => {
  const { trackVelorTakeQuestionSubmitted } = useAskVelorAnything();
  const { refetch } = useAskVelorFeedQuery({ variables: FEED });
  const finish = () => {
    trackVelorTakeQuestionSubmitted();
    void logFailure(refetch(), 'The questions could not be refreshed');
  };
  return (
    <FeedbackModal
      topicId="ask-velor-anything-question"
      navTitle="Ask a question"
      inputLabel="Submit a question"
      inputPlaceholder="Ask Velor Anything..."
      Body={
        <VelorText.BodyTwo color="text.secondary">
          This is a direct channel to your investment team. We’re here to answer all your questions related to Velor
          investing and the markets.
        </VelorText.BodyTwo>
      }
      successTitle="Thank you! Your question has been submitted."
      successBody="Our Investment team receives many questions each day, but we'll do our best to get to yours shortly"
      onSubmit={finish}
      onExit={onExit}
    />
  );
};
