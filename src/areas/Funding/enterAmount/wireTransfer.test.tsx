import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { WireTransferScreen } from '../../Activity/shared/wireTransfer/WireTransferScreen';
import { renderInFlow } from '../shared/testing';

test('the page about wire transfers can be retried, and shows that its e-mail was not sent', async () => {
  const backend = createBackend();
  const { controls } = backend;
  controls.setFault('WireTransfer', { errors: [{ message: 'No', code: 'BAD_USER_INPUT' }] });
  await renderInFlow(<WireTransferScreen />, { accountId: 'A1' }, { backend });
  expect(await screen.findByRole('button', { name: 'Back' })).toBeOnTheScreen();
  const again = await screen.findByText('Continue');
  controls.release('WireTransfer');
  await userEvent.press(again);

  await userEvent.press(await screen.findByText('Wire instructions'));
  controls.setFault('SendEmail', { html: 502 });
  await userEvent.press(await screen.findByText('Email Instructions'));
  expect(await screen.findByText('There was an error sending the email')).toBeOnTheScreen();
  controls.release('SendEmail');
  await waitFor(() => expect(screen.queryByText('There was an error sending the email')).toBeNull(), { timeout: 3000 });
  await userEvent.press(screen.getByText('Email Instructions'));
  expect(await screen.findByText('Email sent to ada@example.com')).toBeOnTheScreen();
  await act(async () => {});
});
