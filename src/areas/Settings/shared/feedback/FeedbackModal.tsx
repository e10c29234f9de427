import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type TextInputInstance, View } from 'react-native';

import { lostAnswerText } from '../../../../core/submission/lostAnswer';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { VelorInput_DEPRECATED } from '../../../../design/widgets/inputs/older/MaskedInput';
import { type Sending, sendMessage, useMessage, writeMessage } from './messages';
import { RequestModal, RequestStatus } from './RequestModal';

const MAX_LENGTH = 150;

/** Waits for the opening animation, which the keyboard would disturb. */
const FOCUS_DELAY = 600;

interface FeedbackModalProps extends Partial<Sending> {
  onExit: () => void;
  topicId: string;
  navTitle: string;
  inputLabel: string;
  inputPlaceholder: string;
  Body?: ReactNode;
  successTitle?: string;
  successBody?: string;
}

/** Form for a short message to the team on one topic. */
export const FeedbackModal = ({
  onExit,
  hasArrived,
  unknown = lostAnswerText('your feedback may have arrived already'),
  notSent = 'Your feedback was not sent',
  onSubmit,
  topicId,
  navTitle,
  inputLabel,
  inputPlaceholder,
  Body,
  successTitle = 'Thank you! Your feedback has been received.',
  successBody = 'We are constantly striving to improve your experience. Your feedback will help us to better do so!',
}: FeedbackModalProps) => {
  const { text, status, problem } = useMessage(topicId);
  const input = useRef<TextInputInstance>(null);
  const hasLeft = useRef(false);
  const isLoading = status === RequestStatus.Loading;

  const focusInput = useEffectEvent(() => {
    if (!isLoading) input.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focusInput(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onExit();
  };
  return (
    <RequestModal
      navTitle={navTitle}
      requestStatus={status}
      successText={{ title: successTitle, body: successBody }}
      errorText={problem}
      onExit={leave}
      EditRequestViewBody={
        <>
          <VelorInput_DEPRECATED
            ref={input}
            label={inputLabel}
            placeholder={inputPlaceholder}
            multiline
            autoCorrect
            maxLength={MAX_LENGTH}
            editable={!isLoading}
            value={text}
            onChangeText={(typed) => writeMessage(topicId, { text: typed })}
          />
          <Spacer.V spacing={7} />
          {Body}
          <View style={{ flex: 1 }} />
          <Buttons.Primary
            text="Submit"
            active={text.trim() !== '' && !isLoading}
            loading={isLoading}
            onPress={() => void sendMessage(topicId, { hasArrived, unknown, notSent, onSubmit })}
          />
        </>
      }
    />
  );
};
