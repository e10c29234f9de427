import type { MFATokenClaims } from '../../../core/storage/tokenKinds';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Disclaimer } from '../../../design/widgets/basics/Disclaimer';

export type VerifyMFAClaim = NonNullable<MFATokenClaims['verifyMFA']>;

const explain = ({ format, phoneSuffix }: VerifyMFAClaim) => {
  switch (format) {
    case 'AuthenticatorApp':
      return 'Please enter the code from your authentication app. This helps us keep your account secure.';
    case 'Email':
      return 'Please enter the code sent to your email. This code expires in 10 minutes.';
    case 'Sms': {
      const phone = phoneSuffix ? `the phone number ending in ${phoneSuffix}` : 'the provided phone number';
      return `We've sent a verification code to ${phone}. This helps us keep your account secure.`;
    }
    default:
      return undefined;
  }
};

export const MFADisclaimer = ({ verifyMFA }: { verifyMFA: VerifyMFAClaim }) => {
  const text = explain(verifyMFA);
  if (!text) return null;
  return (
    <Disclaimer TextJSX={text} IconElement={<VelorIcon.Lock width={20} height={20} colorSetting="icon.primary" />} />
  );
};
