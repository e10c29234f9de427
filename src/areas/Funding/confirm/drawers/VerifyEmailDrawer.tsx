import { useEffect, useEffectEvent } from 'react';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../../design/foundations/text/Text';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../../../design/widgets/drawer/Drawer';
import { useEmailVerification } from '../useEmailVerification';

/** Blocks a deposit until the investor has verified their e-mail address. */
export const VerifyEmailDrawer = ({ show, onDismiss }: { show: boolean; onDismiss: () => void }) => {
  const { didSendEmail, isSendingEmail, isVerifying, emailAddress, isVerified, sendVerificationEmail } =
    useEmailVerification();
  const close = useEffectEvent(onDismiss);
  useEffect(() => {
    if (show && isVerified) close();
  }, [show, isVerified]);
  return (
    <Drawer.Short show={show} onDismiss={onDismiss} label="One Last Step">
      <VelorText.SubtitleOne color="accent.core">One Last Step</VelorText.SubtitleOne>
      <Spacer.V spacing={2} />
      <VelorText.Heading2>
        {didSendEmail ? 'Verification Email Sent' : 'Verify your email to continue'}
      </VelorText.Heading2>
      <Spacer.V spacing={4} />
      <Animations.CrossFade.DynamicHeights
        animate={didSendEmail}
        InitialView={
          <VelorText.BodyOne color="text.secondary">
            You haven&apos;t verified your email address yet. Email verification is required so that you can receive
            account balance statements. We&apos;ll send you an email that you can use to verify your address.
          </VelorText.BodyOne>
        }
        FinalView={
          <VelorText.BodyOne color="text.secondary">
            We&apos;ve sent you an email to <VelorBold>{emailAddress}</VelorBold>. It contains a button that you can
            press to verify your email. It will take you back here to continue your deposit.
          </VelorText.BodyOne>
        }
      />
      <Spacer.V spacing={8} />
      <VDLButton
        variant={didSendEmail ? 'secondary' : 'primary'}
        text={didSendEmail ? 'Resend Email Verification' : 'Send Email Verification'}
        loading={isSendingEmail || isVerifying}
        onPress={sendVerificationEmail}
      />
    </Drawer.Short>
  );
};
