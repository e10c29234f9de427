import { useEffect } from 'react';

import { showAlert } from '../../../platform/alert';
import { VelorText } from '../../foundations/text/Text';
import { AlertHost } from './AlertHost';

const Alert = () => {
  const openAlert = () =>
    showAlert('Cancel this deposit?', 'The $500.00 stay in your bank account.', [
      { text: 'Keep it', style: 'cancel' },
      { text: 'Cancel deposit', style: 'destructive' },
    ]);
  useEffect(openAlert, []);
  return (
    <>
      <AlertHost />
      <VelorText.Button onPress={openAlert}>Ask again</VelorText.Button>
      <VelorText.Button onPress={() => showAlert('Something went wrong', 'Please try again.')}>Tell</VelorText.Button>
    </>
  );
};

export const examples = { Alert };
