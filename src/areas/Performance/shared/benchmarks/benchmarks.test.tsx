import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../../service/backend';
import { createTestClient } from '../../../../core/graphql/testing';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { DailyBenchmarkComparison } from './DailyBenchmarkComparison';

test('each strategy is shown beside its benchmark, and a drawer explains the comparison', async () => {
  await renderPage(<DailyBenchmarkComparison />);
  expect(await screen.findByText('Corestone')).toBeOnTheScreen();
  const rows = screen.getAllByText('Whole market').length;
  expect(screen.getAllByText(/^[+-]\d+\.\d\d%$/)).toHaveLength(2 * rows);
  await userEvent.press(screen.getByRole('button', { name: 'About this comparison' }));
  expect(await screen.findByText(/beside the whole market/)).toBeOnTheScreen();
});

test('a failed request shows neither amounts nor an explanation', async () => {
  const backend = createBackend();
  backend.controls.setFault('DailyBenchmarkComparisonQuery', { errors: [{ message: 'away' }] });
  await renderPage(<DailyBenchmarkComparison />, { client: createTestClient({ backend }) });
  expect(screen.getByText('Your Strategies')).toBeOnTheScreen();
  expect(screen.queryByText(/%/)).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();
});

test('an investor without strategies sees no comparison', async () => {
  await renderPage(<DailyBenchmarkComparison />, { signedInAs: 'nia@example.com' });
  await waitFor(() => expect(screen.queryByText('Your Strategies')).toBeNull());
});
