import type { PropsWithChildren } from 'react';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { getButtonStatus } from '../../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';

type SignInPageProps = PropsWithChildren<{
  title: string;
  text: string;
  canSubmit: boolean;
  isSubmitting: boolean;
  submit: () => void;
}>;

/** Page for forms of existing users, with a link to the sign-up. */
export const SignInPage = ({ title, text, canSubmit, isSubmitting, submit, children }: SignInPageProps) => {
  const dispatch = useDispatch();
  return (
    <SimplePage
      title=""
      BackRowCTA={<AppBar.CTA text="Sign Up" onPress={() => dispatch(goto('SignupEmailV2'))} />}
      Body={
        <>
          <VelorText.Heading2>{title}</VelorText.Heading2>
          <Spacer.V spacing={2} />
          <VelorText.BodyOne>{text}</VelorText.BodyOne>
          <Spacer.V spacing={11} />
          {children}
        </>
      }
      button={{ text: 'Continue', status: getButtonStatus(canSubmit && isSubmitting, canSubmit), onPress: submit }}
    />
  );
};
