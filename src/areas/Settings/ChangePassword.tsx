import { useState } from 'react';

import { accountAdmin } from '../../core/accounts/accountAdmin';
import { getPageKey } from '../../core/navigation/queries';
import { generalLogger } from '../../core/reporting/loggers';
import { onLogin } from '../../core/signIn/onLogin';
import { cleanPassword, PASSWORD_MAY_BE_CHANGED } from '../../core/signIn/password';
import { useStore } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';
import { showFailure } from '../../core/store/showError';
import type { Thunk } from '../../core/store/types';
import { change } from '../../core/submission/change';
import { accepted } from '../../core/submission/judge';
import { user } from '../../core/user/user';
import { isPasswordValid } from '../../core/validation/validators';
import { Column } from '../../design/foundations/layout/Layout';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { TextInputGroup } from '../../design/widgets/inputs/TextInputGroup';
import { TemplateElements, Templates } from '../../design/widgets/page/templates';
import { useNavigation } from '../../navigation/hooks';
import { useSending } from '../../navigation/useSending';
import { showAlert } from '../../platform/alert';
import { PasswordInput } from './PasswordInput';

const FAILED = 'There was a problem resetting your password, please try again or contact support.';

/** Changes the password. The service then replaces the token, so the user stays signed in. */
const changePassword =
  (password: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const newToken = await change({
      send: async () => {
        const reply = await dispatch(user.changePassword(password));
        generalLogger.log('response', { success: reply.success, errorMsg: reply.errorMsg });
        const { token } = accepted(reply, FAILED);
        if (!token) throw new Error('A changed password came without a token');
        return token;
      },
      unknown: PASSWORD_MAY_BE_CHANGED,
    });
    void logFailure(dispatch(onLogin(newToken)), 'The investor could not be loaded after the change of password');
  };

export const ChangePassword = () => {
  const { dispatch, getState } = useStore();
  const page = useNavigation().state.key;
  const [typed, setTyped] = useState('');
  const [repeated, setRepeated] = useState('');
  const { isSending, send } = useSending();
  const password = cleanPassword(typed);
  const canSubmit = isPasswordValid(password, { minLength: 8 }) && password === cleanPassword(repeated);

  /** Compares the page only: `ifStillOnPage` would also count the session that the new password starts. */
  const leave = () => {
    if (getPageKey(getState().nav) === page) dispatch(accountAdmin.gotoAdmin());
  };
  /** Shows the result even if the user has left the page. */
  const submit = async () => {
    try {
      await dispatch(changePassword(password));
      setTyped('');
      setRepeated('');
      showAlert('Success', 'Your password has been changed successfully.', [{ text: 'OK', onPress: leave }]);
    } catch (error) {
      showFailure(error, 'Error', FAILED);
    }
  };
  const press = () => {
    if (canSubmit) void send(submit);
  };

  return (
    <Templates.Basic>
      <TemplateElements.Header appBarTitle="New Password" />
      <TemplateElements.Body>
        <Column flex={1} style={{ paddingVertical: 20 }}>
          <TextInputGroup onKeyboardSubmit={press}>
            <PasswordInput
              label="Password"
              placeholder="New Password"
              autoComplete="new-password"
              editable={!isSending}
              value={typed}
              onChangeText={setTyped}
            />
            <Spacer.V spacing={10} />
            <PasswordInput
              label="Confirm Password"
              placeholder="Confirm Password"
              autoComplete="new-password"
              editable={!isSending}
              value={repeated}
              onChangeText={setRepeated}
            />
          </TextInputGroup>
        </Column>
      </TemplateElements.Body>
      <TemplateElements.Footer>
        <VDLButton variant="primary" text="Submit" active={canSubmit} loading={isSending} onPress={press} />
      </TemplateElements.Footer>
    </Templates.Basic>
  );
};
