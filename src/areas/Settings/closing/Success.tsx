import { useState } from 'react';

import { useDispatch, useStore } from '../../../core/store/hooks';
import { bankName } from './bankName';
import { closeAccount } from './closeAccount';
import { TextPage } from './TextPage';
import { useStep } from './useStep';

export const CloseSuccess = () => {
  useStep('close/success');
  const dispatch = useDispatch();
  const { getState } = useStore();
  // Copied, because the state is reset while the page is still sliding away.
  const [{ accepted, hasIntervalFunds }] = useState(() => getState().closeAccount);
  const bank = accepted?.bank;
  const period = hasIntervalFunds ? '' : ' within 2-4 business days';
  return (
    <TextPage
      title="Account Closure Initiated"
      preventBack
      button={{ text: 'Done', onPress: () => dispatch(closeAccount.nextFrom('close/success')) }}
    >
      <>
        Your request to close your account has been submitted.
        {bank && ` Your funds should arrive in your bank account ${bankName(bank)}${period}.`}
      </>
      <>
        We&apos;re sorry to see you go. Thank you for being a member of the Velor community and we hope to have you back
        soon.
      </>
    </TextPage>
  );
};
