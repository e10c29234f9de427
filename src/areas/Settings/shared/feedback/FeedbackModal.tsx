import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { POST } from '../../../../core/rest/client';
import { pathSegment } from '../../../../core/rest/pathSegment';
import { currentSession } from '../../../../core/session';
import { MAY_REPEAT } from '../../../../core/timeLimits';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { VelorInput_DEPRECATED } from '../../../../design/widgets/inputs/older/MaskedInput';
import { RequestModal, RequestStatus } from './RequestModal';

const MAX_LENGTH = 150;

/** After the way in, which the keyboard would disturb. */
const FOCUS_DELAY = 600;

/** What was typed and not sent yet, by topic. It outlives the lock, and belongs to whoever typed it. */
const drafts = new Map<string, { text: string; session: number }>();

const draftOf = (topicId: string) => {
  const draft = drafts.get(topicId);
  return draft?.session === currentSession() ? draft.text : '';
};

interface FeedbackModalProps {
  onExit: () => void;
  /** Once the request has finished, whatever became of it. */
  onSubmit?: () => void;
  topicId: string;
  navTitle: string;
  inputLabel: string;
  inputPlaceholder: string;
  Body?: ReactNode;
  successTitle?: string;
  successBody?: string;
}

/** A short text to the team, on a topic. */
export const FeedbackModal = ({
  onExit,
  onSubmit,
  topicId,
  navTitle,
  inputLabel,
  inputPlaceholder,
  Body,
  successTitle = 'Thank you! Your feedback has been received.',
  successBody = 'We are constantly striving to improve your experience. Your feedback will help us to better do so!',
}: FeedbackModalProps) => {
  const [status, setStatus] = useState<RequestStatus>(RequestStatus.Unmade);
  const [feedback, setFeedback] = useState(() => draftOf(topicId));
  const input = useRef<TextInputInstance>(null);
  const hasLeft = useRef(false);
  const isLoading = status === RequestStatus.Loading;

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const type = (text: string) => {
    drafts.set(topicId, { text, session: currentSession() });
    setFeedback(text);
  };
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onExit();
  };
  const submit = async () => {
    setStatus(RequestStatus.Loading);
    try {
      const { success } = await POST(`/feedback/${pathSegment(topicId)}`, { feedback }, MAY_REPEAT);
      if (success) drafts.delete(topicId);
      setStatus(success ? RequestStatus.Succeeded : RequestStatus.Failed);
    } catch {
      setStatus(RequestStatus.Failed);
    }
    onSubmit?.();
  };

  return (
    <RequestModal
      navTitle={navTitle}
      requestStatus={status}
      successText={{ title: successTitle, body: successBody }}
      errorText={{ title: 'Failed to submit', body: 'Please try again.' }}
      onExit={leave}
      EditRequestViewBody={
        <>
          <VelorInput_DEPRECATED
            ref={input}
            label={inputLabel}
            placeholder={inputPlaceholder}
            multiline
            maxLength={MAX_LENGTH}
            editable={!isLoading}
            value={feedback}
            onChangeText={type}
          />
          <Spacer.V spacing={7} />
          {Body}
          <View style={{ flex: 1 }} />
          <Buttons.Primary
            text="Submit"
            active={feedback !== '' && !isLoading}
            loading={isLoading}
            onPress={() => void submit()}
          />
        </>
      }
    />
  );
};
