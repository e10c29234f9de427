import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { useCanGoBack } from '../../ports';
import { render } from '../../testing/render';
import { ErrorSimplePage } from './ErrorSimplePage';
import { ErrorComponent } from './FullScreenError';

const user = userEvent.setup();
globalThis.fetch = jest.fn(async () => new Response('<svg/>'));

test('the plain error page shows its texts, and links to help and home', async () => {
  const { rerender } = await render(<ErrorSimplePage />);
  expect(screen.getByText('Looks like something went wrong.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Need Help?' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'To Home screen' })).toBeOnTheScreen();
  await rerender(<ErrorSimplePage headline="No statements yet" body="" />);
  expect(screen.getByRole('heading', { name: 'No statements yet' })).toBeOnTheScreen();
  expect(screen.queryByText(/restarting/)).toBeNull();
});

test('failed data is requested again; only the home page has no link home', async () => {
  let fail!: (error: Error) => void;
  const retry = jest.fn(() => new Promise((_, reject) => (fail = reject)));
  const { rerender } = await render(<ErrorSimplePage retry={retry} />);
  const tryAgain = () => screen.getByRole('button', { name: 'Try Again' });
  expect(screen.getByRole('button', { name: 'To Home screen' })).toBeOnTheScreen();
  await user.press(tryAgain());
  expect(tryAgain()).toBeBusy();
  await act(async () => fail(new Error('Offline')));
  expect(tryAgain()).not.toBeBusy();
  expect(retry).toHaveBeenCalledTimes(1);
  await rerender(<ErrorSimplePage retry={retry} isOnHome />);
  expect(screen.queryByRole('button', { name: 'To Home screen' })).toBeNull();
});

test('a page whose query failed can retry, and can be closed if it is above another page', async () => {
  const refetch = jest.fn();
  const { rerender } = await render(<ErrorComponent refetch={refetch} />);
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(refetch).toHaveBeenCalledTimes(1));
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  useCanGoBack.fill(() => true);
  await rerender(<ErrorComponent refetch={refetch} />);
  expect(screen.getByRole('button', { name: 'Back' })).toBeOnTheScreen();
});
