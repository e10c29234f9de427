import type { ReactNode } from 'react';

import { WITHDRAWALS_V2 } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import type { MFAContext } from '../../../core/graphql/links/mfa';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorBold, VelorText } from '../../../design/foundations/text/Text';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import type { MfaAction } from '../../../graphql/generated/schema';
import type { VerifyMFAClaim } from './MFADisclaimer';

const CONFIRM_IDENTITY = 'Please confirm your identity';
const GENERAL_EXPLANATION = 'This operation requires additional verification.';

export const MFAModalTitles = (hasNewWithdrawals: boolean): Record<MfaAction, string> => ({
  Login: CONFIRM_IDENTITY,
  SetOnboardingPhone: 'Verify your phone number',
  SetPersonalInfo: CONFIRM_IDENTITY,
  SetPhoneNumber: 'Verify your new phone number',
  Withdrawal: hasNewWithdrawals ? 'Enter verification code' : 'Confirm your withdrawal',
});

export const useMFATitle = ({ action }: Pick<MFAContext, 'action'>) =>
  MFAModalTitles(useFeatureFlag(WITHDRAWALS_V2, false))[action] ?? CONFIRM_IDENTITY;

/** False where the header already says where the code was sent. */
export const getIncludeDisclaimer = ({ action }: Pick<MFAContext, 'action'>, hasNewWithdrawals: boolean) =>
  !['SetOnboardingPhone', 'SetPhoneNumber', hasNewWithdrawals && 'Withdrawal'].includes(action);

/** Details of a withdrawal in the older flow. */
type Withdrawal = { amount: number | string; accountName: string; strategyLabel: string; type: string };

const explainWithdrawal = ({ amount, accountName, strategyLabel, type }: Withdrawal) =>
  type === 'liquidation' ? (
    <>
      We&apos;ll liquidate your entire holdings in <VelorBold>{strategyLabel}</VelorBold> in your{' '}
      <VelorBold>{accountName}</VelorBold> account. It may take up to 3 business days to process.
    </>
  ) : (
    <>
      We will initiate your <VelorBold>{`$${amount}`}</VelorBold> withdrawal from your{' '}
      <VelorBold>{strategyLabel}</VelorBold> holdings in your <VelorBold>{accountName}</VelorBold> account. It may take
      up to 3 business days to process.
    </>
  );

const explain = (
  { action, operation }: Pick<MFAContext, 'action' | 'operation'>,
  { format, phoneSuffix }: Partial<VerifyMFAClaim>,
  hasNewWithdrawals: boolean,
): ReactNode => {
  const explainCode = (smsText: string) => {
    if (format === 'AuthenticatorApp') return 'Please enter the code from your authentication app.';
    if (format === 'SsnAndDob') return 'Please enter your date of birth and the end of your Social Security number.';
    if (format === 'Email') return 'A code was sent to your email.';
    return phoneSuffix ? `${smsText}${phoneSuffix}.` : 'A code was sent to your phone.';
  };
  switch (action) {
    case 'Withdrawal': {
      if (hasNewWithdrawals) return explainCode("We've sent a code to the phone number ending in ");
      const { mfaConfirmation } = operation.getContext() as { mfaConfirmation?: Withdrawal };
      return mfaConfirmation ? explainWithdrawal(mfaConfirmation) : GENERAL_EXPLANATION;
    }
    case 'SetPersonalInfo':
      return 'We require verification to make changes.';
    case 'SetPhoneNumber':
    case 'SetOnboardingPhone':
      return explainCode('A code was sent to (xxx)-xxx-');
    default:
      return GENERAL_EXPLANATION;
  }
};

type MFAHeaderProps = { mfaContext: MFAContext; verifyMFA?: VerifyMFAClaim | null; onClose: () => void };

/** Explains what the user is confirming. */
export const MFAHeader = ({ mfaContext, verifyMFA, onClose }: MFAHeaderProps) => {
  const hasNewWithdrawals = useFeatureFlag(WITHDRAWALS_V2, false);
  return (
    <>
      <AppBar.CloseMultiRow title={useMFATitle(mfaContext)} onClosePress={onClose} />
      <Spacer.V spacing={2} />
      <VelorText.BodyOne color="text.secondary">
        {explain(mfaContext, verifyMFA ?? {}, hasNewWithdrawals)}
      </VelorText.BodyOne>
    </>
  );
};
