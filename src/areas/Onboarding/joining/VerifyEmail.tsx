import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { back } from '../../../core/navigation/commands';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { getUserSelector } from '../../../core/user/selectors';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useNavigationFocus } from '../../../navigation/hooks';
import { resendVerificationEmail } from '../shared/onboard';
import { ConfirmEmailPicture } from './intro/illustrations';

/** Stays open until the link in the verification e-mail was followed. */
export const VerifyEmail = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const user = useSelector(getUserSelector);
  const isVerifying = useSelector((state) => state.onboardV2.isVerifyingEmail);
  const [isResending, setIsResending] = useState(false);

  // Wait for the focus: `back` would close the page above instead.
  const isDone = useNavigationFocus() && user?.isVerified === true;
  useEffect(() => {
    if (isDone) dispatch(back());
  }, [isDone, dispatch]);
  if (!user) return null;

  const resend = async () => {
    void track('resent-verification');
    setIsResending(true);
    await dispatch(resendVerificationEmail());
    setIsResending(false);
  };
  const isBusy = isVerifying || isResending;
  return (
    <FullStoryView name="OnboardEmailVerification" trackRendered fillParent>
      <SimplePage
        title=""
        Body={
          <View>
            <ConfirmEmailPicture />
            <Spacer.V spacing={5} />
            <VelorText.Heading2>Please confirm your email address.</VelorText.Heading2>
            <Spacer.V spacing={5} />
            <VelorText.BodyOne color="text.secondary">
              We&apos;ve sent an email to <VelorBold>{user.email ?? 'your email'}</VelorBold>.
            </VelorText.BodyOne>
            <Spacer.V spacing={3} />
            <VelorText.BodyOne color="text.secondary">
              Please tap the link in the email to continue. If you don&apos;t see the email please check your spam
              folder or tap resend.
            </VelorText.BodyOne>
          </View>
        }
        Footer={
          <VelorPadded flex={0}>
            <VDLButton
              variant="primary"
              text={isVerifying ? 'Verifying your email...' : 'Resend Code'}
              active={!isBusy}
              loading={isBusy}
              onPress={() => void resend()}
            />
          </VelorPadded>
        }
      />
    </FullStoryView>
  );
};
