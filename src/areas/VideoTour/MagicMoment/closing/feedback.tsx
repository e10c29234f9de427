/*
 * Connects the end of the tour with the shared feedback form. The button does not render the modal
 * itself: it dispatches navigation to 'MagicMomentFeedback'. The modal component supplies the
 * topic and texts of the tour and hands onExit through.
 */
import { useDispatch } from '../../../../core/store/hooks';
import { gotoGlobalModal } from '../../../../navigation/globalModal';
import { FeedbackModal } from '../../../Settings/shared/feedback/FeedbackModal';
import { MagicMomentButtons } from './MagicMomentButtons';

export const MagicMomentFeedbackModal = ({ onExit }: { onExit: () => void }) => (
  <FeedbackModal
    topicId="magic-moment-complete"
    navTitle="Onboarding Feedback"
    inputLabel="What did you think?"
    inputPlaceholder="I thought the onboarding experience was..."
    successTitle="Thank you! Your feedback has been received."
    successBody="We read each and every one of these. Thanks for helping us to improve the app experience for all Velor users."
    onExit={onExit}
  />
);

/**
 * Needs no callback from the page, because opening the form goes through the store.
 */
export const SubmitFeedbackButton = () => {
  const dispatch = useDispatch();
  return (
    <MagicMomentButtons.Alternate
      text="Submit Feedback"
      onPress={() => dispatch(gotoGlobalModal('MagicMomentFeedback'))}
    />
  );
};
