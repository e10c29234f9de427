import { VelorInput_DEPRECATED } from '../../../design/widgets/inputs/older/MaskedInput';
import { autofill } from '../../../platform/autofill';
import { LockNote } from '../shared/notes';
import { Problem } from '../shared/Problem';

type VerificationPhoneCodeProps = {
  /** Last digits of the number that received the code. */
  phoneSuffix: string;
  code: string;
  errorMessage: string | null;
  onChange: (code: string) => void;
};

export const VerificationPhoneCode = ({ phoneSuffix, code, errorMessage, onChange }: VerificationPhoneCodeProps) => {
  const phone = phoneSuffix ? `the phone number ending in ${phoneSuffix}` : 'the provided phone number';
  return (
    <>
      <VelorInput_DEPRECATED
        autoFocus
        label="Verification code"
        placeholder="Enter verification code"
        {...autofill.textMessageCode}
        value={code}
        onChange={({ text }) => onChange(text)}
      />
      <Problem text={errorMessage ?? undefined} color="states.error" />
      <LockNote>We&apos;ve sent a verification code to {phone}. This helps us keep your account secure.</LockNote>
    </>
  );
};
