import { useState } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useUser } from '../../../core/user/selectors';
import { resendVerificationEmail } from '../../Onboarding/shared/onboard';

export const useEmailVerification = () => {
  const dispatch = useDispatch();
  const user = useUser();
  const isVerifying = useSelector(({ onboardV2 }) => onboardV2.isVerifyingEmail);
  const [isSendingEmail, setIsSendingEmail] = useState(false);
  const [didSendEmail, setDidSendEmail] = useState(false);
  const send = async () => {
    setIsSendingEmail(true);
    // The error has been shown already.
    const wasSent = await dispatch(resendVerificationEmail({ skipAlert: true })).catch(() => false);
    if (wasSent) setDidSendEmail(true);
    setIsSendingEmail(false);
  };
  return {
    isSendingEmail,
    isVerifying,
    didSendEmail,
    emailAddress: user?.email,
    isVerified: user?.isVerified ?? false,
    sendVerificationEmail: () => void send(),
  };
};
