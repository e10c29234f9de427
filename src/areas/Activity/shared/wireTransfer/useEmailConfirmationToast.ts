import { useEffect, useState } from 'react';

import { logFailure } from '../../../../core/store/logFailure';
import { MAY_REPEAT } from '../../../../core/timeLimits';
import { useSendEmailMutation } from '../../../../graphql/generated/operations';
import type { EmailType } from '../../../../graphql/generated/schema';

/** How long it is told whether the mail went out. */
const SHOWN_FOR = 2000;

type EmailOptions = { accountId: string; emailType: EmailType };

/** Lets the service send a mail about an account, and tells for a moment what it answered. */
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
      const { data } = await sendEmail({ variables, context: MAY_REPEAT });
      setAnswer({ wasSent: data?.sendEmail?.success === true });
    } catch (error) {
      setAnswer({ wasSent: false });
      throw error;
    }
  };
  return { sendEmailLoading, triggerEmail: () => void logFailure(send()), wasSent: answer?.wasSent };
};
