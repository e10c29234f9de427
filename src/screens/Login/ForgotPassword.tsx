import { View } from 'react-native';

import { login } from '../../core/signIn/login';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { getButtonStatus } from '../../design/widgets/simple-page/PageButton';
import { SimplePage } from '../../design/widgets/simple-page/SimplePage';
import { EmailField, useEmail } from './components/EmailField';
import { Heading, SignUpLink } from './components/pageParts';
import { useSubmit } from './components/useSubmit';

export const ForgotPassword = () => {
  const dispatch = useDispatch();
  // What was typed at the log-in counts until something else is typed here.
  const email = useSelector((state) => login.getEmail(state));
  const { field, errorText, isValid } = useEmail((typed) => dispatch(login.setEmail(typed)));
  const { isSubmitting, submit } = useSubmit(() => (isValid(email) ? dispatch(login.resetPassword(email)) : undefined));
  const canSubmit = Boolean(email) && !errorText;

  return (
    <SimplePage
      title=""
      BackRowCTA={<SignUpLink />}
      Body={
        <View>
          <Heading title="Forgot password?" text="Enter your email and we’ll send a code to reset your password." />
          <TextInputGroup onKeyboardSubmit={submit}>
            <EmailField {...field} autoFocus />
          </TextInputGroup>
        </View>
      }
      button={{ text: 'Continue', status: getButtonStatus(canSubmit && isSubmitting, canSubmit), onPress: submit }}
    />
  );
};
