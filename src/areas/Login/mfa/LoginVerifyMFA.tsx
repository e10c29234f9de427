import { useState } from 'react';

import { back } from '../../../core/navigation/commands';
import { login } from '../../../core/signIn/login';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { CRMChatUnavailableDrawer, useOpenCRMChat } from '../../../design/widgets/support/chat';
import { useNavigationFocus } from '../../../navigation/hooks';
import { VerifyMFA } from './VerifyMFA';

/** Keeps the last token, because the store drops it after a correct code, while the next page still loads. */
const useLastMFAToken = () => {
  const current = useSelector((state) => login.getMFAToken(state));
  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);
  return current ?? last;
};

/** Second step of the log-in. */
export const LoginVerifyMFA = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const { onOpenCRM, showErrorModal, setModalVisible, errorMessage } = useOpenCRMChat();
  const mfaToken = useLastMFAToken();
  if (!mfaToken) {
    return (
      <SimplePage
        title="Error verifying identity"
        Body={
          <VelorText.BodyOne color="states.error">
            Unable to initiate MFA verification. Please try logging in again or contact support.
          </VelorText.BodyOne>
        }
        button={{ type: 'Primary', active: true, text: 'Back to Login', onPress: () => dispatch(back()) }}
      />
    );
  }
  return (
    <SimplePage
      title="Verify your identity"
      BackRowCTA={<AppBar.NeedHelpElement onPress={onOpenCRM} />}
      scroll={{ body: false }}
      Body={
        <>
          <VerifyMFA
            mfaToken={mfaToken}
            isFocused={isFocused}
            onNewMfaToken={async (token) => dispatch(login.setMFAToken(token))}
            onSubmitCode={(code) => dispatch(login.verifyLoginMFA(code))}
            onRequestEmailMFA={() =>
              logFailure(dispatch(login.requestEmailMFA()), 'The code could not be sent by e-mail')
            }
          />
          <CRMChatUnavailableDrawer visible={showErrorModal} setVisible={setModalVisible} message={errorMessage} />
        </>
      }
    />
  );
};
