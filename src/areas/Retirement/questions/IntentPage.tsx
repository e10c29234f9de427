import type { ReactNode } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { useIsSubmitting } from '../../../core/submission/submitOnce';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { sendRolloverIntent } from '../intent';
import { Paragraphs } from './texts';

type IntentPageProps = { title: string; paragraphs: ReactNode[] };

/** Last page of the questions. "Continue" requests the instructions by e-mail. */
export const IntentPage = ({ title, paragraphs }: IntentPageProps) => {
  const dispatch = useDispatch();
  const isSubmitting = useIsSubmitting();
  return (
    <SimplePage
      title={title}
      Body={<Paragraphs>{paragraphs}</Paragraphs>}
      button={{
        type: 'Primary',
        active: true,
        loading: isSubmitting,
        text: 'Continue',
        onPress: () => void dispatch(sendRolloverIntent()),
      }}
    />
  );
};
