import { screen, userEvent } from '@testing-library/react-native';

import { renderInFlow } from '../shared/testing';
import { CryptoAgreementDrawer } from './CryptoDrawer';

test('crypto agreements are accepted by their button alone; every other way out declines', async () => {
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
