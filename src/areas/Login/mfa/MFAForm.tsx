import { useRef, useState } from 'react';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { DateInput } from '../../../design/widgets/inputs/DateInput';
import { TextInputV2_DEPRECATED } from '../../../design/widgets/inputs/older/TextInput';
import { autofill } from '../../../platform/autofill';
import { codeOf, type MFAEntries, emptyEntries } from './code';
import type { VerifyMFAClaim } from './MFADisclaimer';
import { resendCode } from './resend';

type MFAFormProps = {
  mfaToken: string;
  verifyMFA: VerifyMFAClaim;
  /** Called with the code, or with an empty text while it is incomplete. */
  onChange: (code: string) => void;
  onNewMfaToken: (token: string) => Promise<unknown>;
};

/** Inputs for the second factor. Remount it for a new token, because typed text belongs to the old one. */
export const MFAForm = ({ mfaToken, verifyMFA: { format }, onChange, onNewMfaToken }: MFAFormProps) => {
  const [entries, setEntries] = useState(emptyEntries);
  // Android fills several fields at once, before the page renders again.
  const latest = useRef(entries);
  const change = (field: keyof MFAEntries) => (text: string) => {
    latest.current = { ...latest.current, [field]: text };
    setEntries(latest.current);
    onChange(codeOf(latest.current));
  };
  const resend = async () => {
    const token = await resendCode(mfaToken);
    if (token) await onNewMfaToken(token);
  };

  if (format === 'None') return null;
  if (format === 'SsnAndDob') {
    return (
      <FullStoryView exclude>
        <DateInput label="Date of Birth" {...autofill.birthday} onChange={change('birthday')} />
        <Spacer.V spacing={4} />
        <TextInputV2_DEPRECATED
          label="Last 4 digits of SSN"
          placeholder="****"
          maxLength={4}
          secureTextEntry
          autoComplete="off"
          keyboardType="numeric"
          value={entries.ssn}
          onChangeText={change('ssn')}
        />
      </FullStoryView>
    );
  }
  return (
    <FullStoryView exclude>
      <TextInputV2_DEPRECATED
        label="Verification code"
        placeholder="Enter verification code"
        keyboardType="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        value={entries.code}
        onChangeText={change('code')}
      />
      {format !== 'AuthenticatorApp' && (
        <>
          <Spacer.V spacing={4} />
          <Row.JustifyEnd>
            <VelorText.Button onPress={() => void resend()} hitSlop={10}>
              Resend code
            </VelorText.Button>
          </Row.JustifyEnd>
        </>
      )}
    </FullStoryView>
  );
};
