/*
 * Shows the code entry step with a help button, or an error page when there is no MFA token. The
 * token is read from the store on render, and a replacement is dispatched to the store instead of
 * being kept here. Submitting a code and asking for an e-mail are dispatched as well, so VerifyMFA
 * reaches the log-in only through its props.
 */
import { useTrackEvent } from '../../../core/analytics/facade';
import { back } from '../../../core/navigation/commands';
import { login } from '../../../core/signIn/login';
import { settled } from '../../../core/store/settled';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { openChat } from '../../../design/ports';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { useNavigationFocus } from '../../../navigation/hooks';
import { VerifyMFA } from './VerifyMFA';

const NeedHelp = () => {
  const dispatch = useDispatch();
  const track = useTrackEvent();
  const ask = () => {
    // Neither the tracking nor the chat is awaited, so a slow analytics call does not hold up the
    // chat.
    void track('intercom-chat');
    void settled(dispatch(openChat()));
  };
  return <AppBar.NeedHelpElement onPress={ask} />;
};

/** The second step of a log-in. */
export const LoginVerifyMFA = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const mfaToken = useSelector((state) => login.getMFAToken(state));
  // An empty token counts as missing too. The hooks above run before this return, which keeps
  // their order the same on both paths.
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
      BackRowCTA={<NeedHelp />}
      scroll={{ body: false }}
      Body={
        <VerifyMFA
          mfaToken={mfaToken}
          isFocused={isFocused}
          onNewMfaToken={async (token) => dispatch(login.setMFAToken(token))}
          onSubmitCode={(code) => dispatch(login.verifyLoginMFA(code))}
          onRequestEmailMFA={() => settled(dispatch(login.requestEmailMFA()), 'The code could not be sent by e-mail')}
        />
      }
    />
  );
};
