import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { showAlert } from '../../../platform/alert.web';
import { render } from '../../testing/render';
import { AlertHost } from './AlertHost';

test('alerts are shown one after another, and a button does what it says once', async () => {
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
