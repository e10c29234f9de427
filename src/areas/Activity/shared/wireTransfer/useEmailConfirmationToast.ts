import { useEffect, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { SAFE_TO_RETRY } from '../../../../core/timeLimits';
import { useSendEmailMutation } from '../../../../graphql/generated/operations';
import type { EmailType } from '../../../../graphql/generated/schema';

/** Time for which the result of the mail is shown. */
const SHOWN_FOR = 2000;

type EmailOptions = { accountId: string; emailType: EmailType };

/** Requests a mail about an account and shows the result for a moment. */
export const useEmailConfirmationToast = (variables: EmailOptions) => {
  const [sendEmail, { loading: sendEmailLoading }] = useSendEmailMutation();
  const [answer, setAnswer] = useState<{ wasSent: boolean }>();

  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(() => setAnswer(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [answer]);

  const send = async () => {
    try {
      const { data } = await sendEmail({ variables, context: SAFE_TO_RETRY });
      setAnswer({ wasSent: data?.sendEmail?.success === true });
    } catch (error) {
      setAnswer({ wasSent: false });
      throw error;
    }
  };
  return { sendEmailLoading, triggerEmail: () => void logFailure(send()), wasSent: answer?.wasSent };
};
