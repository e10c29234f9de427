import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { renderPage } from '../../../sdui/testing/renderPage';
import { WithdrawalTutorialDrawer } from './WithdrawalTutorialDrawer';

const draw = async (strategyKey: string, backend = createBackend()) => {
  const onCompleteTutorial = jest.fn();
  const onDismiss = jest.fn();
  await renderPage(<WithdrawalTutorialDrawer show {...{ strategyKey, onCompleteTutorial, onDismiss }} />, { backend });
  return { onCompleteTutorial, onDismiss };
};

test('declining the tutorial ends the withdrawal', async () => {
  const { onCompleteTutorial, onDismiss } = await draw('coinvault');
  await userEvent.press(await screen.findByText('Not now'));
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onCompleteTutorial).not.toHaveBeenCalled();
});

test('a strategy without a tutorial continues at once', async () => {
  const { onCompleteTutorial, onDismiss } = await draw('corestone');
  await waitFor(() => expect(onDismiss).toHaveBeenCalledTimes(1));
  expect(onCompleteTutorial).toHaveBeenCalledTimes(1);
});

test('a tutorial that failed to load can be retried', async () => {
  const backend = createBackend();
  backend.controls.setFault('withdrawalFlow', { html: 502 });
  const { onCompleteTutorial } = await draw('coinvault', backend);
  await screen.findByText('Something went wrong');
  expect(onCompleteTutorial).not.toHaveBeenCalled();
  backend.controls.release();
  await fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText('Show me')).toBeOnTheScreen();
});
