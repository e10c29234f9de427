import { useEffect, useRef, useState } from 'react';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { goto } from '../../../../core/navigation/commands';
import { GET } from '../../../../core/rest/client';
import { pathSegment } from '../../../../core/rest/pathSegment';
import { useDispatch } from '../../../../core/store/hooks';
import { logFailure } from '../../../../core/store/logFailure';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../../design/widgets/buttons/older/VDLButton';
import { SimplePage } from '../../../../design/widgets/simple-page/SimplePage';

const SENT_TIME = 3000;

/** Asks the user to open the link that was sent to the new address. */
export const EmailConfirmed = ({ email }: { email: string }) => {
  const dispatch = useDispatch();
  const [isSent, setIsSent] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const resend = () => {
    if (isSent) return;
    setIsSent(true);
    timer.current = setTimeout(setIsSent, SENT_TIME, false);
    void logFailure(GET(`/user/${pathSegment(email)}/resend-verification-email`));
  };
  return (
    <SimplePage
      title="Please confirm your email address."
      subtitle={
        <FullStoryView exclude>
          <VelorText.BodyOne color="text.secondary">{`We’ve sent an email to ${email}.`}</VelorText.BodyOne>
          <Spacer.V spacing={4} />
          <VelorText.BodyOne color="text.secondary">
            Please tap the link in the email to continue. If you don’t see the email please check your spam folder or
            tap resend.
          </VelorText.BodyOne>
        </FullStoryView>
      }
      Footer={
        <VelorPadded flex={0} horizontalOnly>
          <VDLButton variant="primary" text="Continue" onPress={() => dispatch(goto('Admin/Profile'))} />
          <Spacer.V spacing={3} />
          <VDLButton variant="secondary" text={isSent ? 'Sent' : 'Resend Code'} onPress={resend} />
          <Spacer.V spacing={4} />
        </VelorPadded>
      }
    />
  );
};
