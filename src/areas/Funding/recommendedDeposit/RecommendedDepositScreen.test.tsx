import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { createTestClient } from '../../../core/graphql/testing';
import { InvestmentExperience } from '../engine/experience';
import { sumDestinationsAmount } from '../shared/mix';
import { renderInFlow } from '../shared/testing';
import { RecommendedDepositScreen } from './RecommendedDepositScreen';

const open = async (backend = createBackend()) => {
  const client = createTestClient({ backend, signedInAs: 'ada@example.com' });
  const rendered = await renderInFlow(
    <RecommendedDepositScreen />,
    { amount: 12_000, flowType: 'default-funding-flow', investingPreference: 'recommendation_preference' },
    { client },
  );
  await screen.findByText('Your recommended allocation');
  return rendered;
};

const accept = () => userEvent.press(screen.getByText('Accept recommendation'));

test('a changed amount gets a new recommendation, which can be accepted', async () => {
  const { funding } = await open();
  const field = screen.getByLabelText('Your deposit');
  await fireEvent(field, 'focus');
  expect(screen.queryByText('Customize')).toBeNull();
  await fireEvent.changeText(field, '40');
  expect(await screen.findByText('Deposit must be at least $100')).toBeOnTheScreen();
  await fireEvent(field, 'blur');
  expect(funding().amount).toBe(100);
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, '8000.01');
  await fireEvent(field, 'blur');
  await waitFor(accept);
  await waitFor(() => expect(sumDestinationsAmount(funding().destinations ?? [])).toBe(8000.01));
  expect(InvestmentExperience.getExperience(funding().destinations ?? [])).toBe('RECOMMENDED');
});

test('without a recommendation the buttons retry the request, and store nothing', async () => {
  const backend = createBackend();
  backend.controls.setFault('IncrementalStrategyRecommendations', { errors: [{ message: 'No' }], times: 1 });
  const { funding } = await open(backend);
  expect(await screen.findByText(/there was an error processing your request/)).toBeOnTheScreen();
  expect(screen.queryByText('Not included')).toBeNull();
  await userEvent.press(screen.getByText('Customize'));
  expect(funding().destinations).toBeUndefined();
  expect(screen.queryByText('Customize Allocation')).toBeNull();
  await accept();
  await waitFor(() => expect(sumDestinationsAmount(funding().destinations ?? [])).toBe(12_000));
});
