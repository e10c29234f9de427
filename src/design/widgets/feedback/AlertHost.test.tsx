import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { clearAlerts, pauseAlerts, showAlert, showLockAlert } from '../../../platform/alert.web';
import { render } from '../../testing/render';
import { AlertHost } from './AlertHost';

test('alerts are shown one after another, and a button runs its action once', async () => {
  const onCancel = jest.fn();
  await render(<AlertHost />);
  await act(() => {
    showAlert('Cancel this deposit?', 'It stays in your bank.', [
      { text: 'Keep it', style: 'cancel' },
      { text: 'Cancel it', onPress: onCancel },
    ]);
    showAlert('Something went wrong');
  });

  await fireEvent.press(await screen.findByRole('button', { name: 'Cancel it' }));
  await waitFor(() => expect(screen.getByText('Something went wrong')).toBeOnTheScreen());
  expect(screen.queryByText('Cancel this deposit?')).toBeNull();
  expect(onCancel).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByRole('button')).toBeNull());
});

test('while the app is locked no alert is visible; a log-out removes them', async () => {
  await render(<AlertHost />);
  await act(() => showAlert('Cancel this deposit?'));
  await act(() => {
    pauseAlerts(true);
    showLockAlert('PIN Error', 'Please try again.');
  });
  expect(screen.queryByText('Cancel this deposit?')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByRole('button')).toBeNull());
  await act(() => pauseAlerts(false));
  expect(screen.getByText('Cancel this deposit?')).toBeOnTheScreen();
  await act(clearAlerts);
  expect(screen.queryByRole('button')).toBeNull();
});
