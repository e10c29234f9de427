import { screen, userEvent } from '@testing-library/react-native';

import { renderInFlow } from '../shared/testing';
import { CryptoAgreementDrawer } from './CryptoDrawer';

test('only the button accepts the crypto agreements; every other way out declines', async () => {
  const answers: string[] = [];
  await renderInFlow(
    <CryptoAgreementDrawer
      show
      processing={false}
      onAccept={() => answers.push('yes')}
      onCancel={() => answers.push('no')}
    />,
    {},
  );
  await userEvent.press(await screen.findByText('I agree'));
  await userEvent.press(screen.getByText('Changed my mind'));
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(answers).toEqual(['yes', 'no', 'no']);
});
