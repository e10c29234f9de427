import { screen } from '@testing-library/react-native';

import { renderPage } from '../../../sdui/testing/renderPage';
import { Legal } from './Legal';

test('legal', async () => {
  await renderPage(<Legal />, { signedInAs: 'ada@example.com' });
  expect(await screen.findByText('Privacy Notice')).toBeOnTheScreen();
});
