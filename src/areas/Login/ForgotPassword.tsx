import { login } from '../../core/signIn/login';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { EmailField, useEmail } from './components/EmailField';
import { SignInPage } from './components/SignInPage';
import { useSubmit } from './components/useSubmit';

export const ForgotPassword = () => {
  const dispatch = useDispatch();
  // Uses the email from the log-in page until another one is typed here.
  const email = useSelector((state) => login.getEmail(state));
  const { field, errorText, isValid } = useEmail((typed) => dispatch(login.setEmail(typed)));
  const { isSubmitting, submit } = useSubmit(() => (isValid(email) ? dispatch(login.resetPassword(email)) : undefined));
  const canSubmit = Boolean(email) && !errorText;

  return (
    <SignInPage
      title="Forgot password?"
      text="Enter your email and we’ll send a code to reset your password."
      canSubmit={canSubmit}
      isSubmitting={isSubmitting}
      submit={submit}
    >
      <TextInputGroup onKeyboardSubmit={submit}>
        <EmailField {...field} autoFocus />
      </TextInputGroup>
    </SignInPage>
  );
};
