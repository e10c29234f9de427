import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dismissKeyboard } from '../../../core/dismissKeyboard';
import { useDecodedMFAToken } from '../../../core/storage/tokenKinds';
import { messageToShow } from '../../../core/store/messageToShow';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { Announced } from '../../../design/widgets/feedback/Announced';
import { TextInputGroup } from '../../../design/widgets/inputs/TextInputGroup';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import { MFADisclaimer, type VerifyMFAClaim } from './MFADisclaimer';
import { MFAForm } from './MFAForm';

type VerifyMFAProps = {
  mfaToken: string;
  /** Checks the code. A failure's message is shown, and the code can be typed again. */
  onSubmitCode: (code: string) => Promise<unknown>;
  onNewMfaToken: (token: string) => Promise<unknown>;
  onRequestEmailMFA: () => unknown;
  /** Whether the page is in front, and its first field takes the focus. */
  isFocused: boolean;
  includeDisclaimer?: boolean;
};

const UNKNOWN_FAILURE = 'Something went wrong. Please try again or contact support if the error persists.';

const CodeEntry = ({
  verifyMFA,
  mfaToken,
  onSubmitCode,
  onNewMfaToken,
  onRequestEmailMFA,
  isFocused,
  includeDisclaimer = true,
}: VerifyMFAProps & { verifyMFA: VerifyMFAClaim }) => {
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  const submit = async () => {
    if (!code || isLoading) return;
    setIsLoading(true);
    setErrorMessage('');
    try {
      await onSubmitCode(code);
      // Keeps the loading state, because the parent now closes this page.
      dismissKeyboard();
    } catch (error) {
      setIsLoading(false);
      setErrorMessage(messageToShow(error, UNKNOWN_FAILURE));
    }
  };

  return (
    <View style={styles.column}>
      <VelorScroll>
        <View>
          <Spacer.V spacing={1} />
          <TextInputGroup autoFocus={isFocused} onKeyboardSubmit={() => void submit()}>
            <MFAForm mfaToken={mfaToken} verifyMFA={verifyMFA} onChange={setCode} onNewMfaToken={onNewMfaToken} />
          </TextInputGroup>
          <Announced>
            {Boolean(errorMessage) && (
              <View>
                <Spacer.V spacing={3} />
                <VelorText.BodyTwo color="states.error">{errorMessage}</VelorText.BodyTwo>
              </View>
            )}
          </Announced>
          <Spacer.V spacing={3} />
          {includeDisclaimer && <MFADisclaimer verifyMFA={verifyMFA} />}
          <Spacer.V spacing={5} />
          {verifyMFA.format === 'Sms' && (
            <Buttons.Text
              text="Having trouble? Send code via email"
              onPress={() => void onRequestEmailMFA()}
              hitSlop={10}
            />
          )}
        </View>
      </VelorScroll>
      <VDLButton
        variant="primary"
        text="Continue"
        active={Boolean(code)}
        loading={isLoading}
        onPress={() => void submit()}
      />
    </View>
  );
};

/** Form for the second factor that a token requires. A new token resets it. */
export const VerifyMFA = (props: VerifyMFAProps) => {
  const verifyMFA = useDecodedMFAToken(props.mfaToken)?.verifyMFA;
  if (verifyMFA) return <CodeEntry key={props.mfaToken} {...props} verifyMFA={verifyMFA} />;
  return (
    <View style={[styles.column, styles.centred]}>
      <VelorText.BodyOne color="states.error">
        Unable to initiate MFA verification. Please try again or contact support.
      </VelorText.BodyOne>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1 },
  centred: { justifyContent: 'center' },
});
