import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { createBackend } from '../../../../service/backend';
import { createTestClient } from '../../../core/graphql/testing';
import type { FundingV3State } from '../shared/fundingState';
import { sumDestinationsAmount } from '../shared/mix';
import { renderInFlow } from '../shared/testing';
import { getInnerSlices, getOuterSlices } from './AllocationPieChartWithCategories';
import { AllocationReviewScreen } from './AllocationReviewScreen';

beforeEach(() => jest.spyOn(Image, 'getSize').mockImplementation(() => Promise.resolve({ width: 1, height: 1 })));

const to = (destination: string, amount: number) => ({ destination, amount, percent: 0 });

const open = (state: FundingV3State, backend = createBackend()) =>
  renderInFlow(
    <AllocationReviewScreen />,
    { flowType: 'default-funding-flow', ...state },
    {
      client: createTestClient({ backend }),
    },
  );

test('funded strategies are grouped by asset type, with their share of the total', async () => {
  await open({ amount: 1000, destinations: [to('corestone', 425), to('cash', 575), to('steadyline', 0)] });
  expect(await screen.findByText('42.50% of total')).toBeOnTheScreen();
  expect(screen.getByText('$1,000.00')).toBeOnTheScreen();
  expect(screen.queryByText('Steadyline')).toBeNull();
  await userEvent.press(screen.getByLabelText('How Cash Reserve works'));
  expect(await screen.findByText('How Velor Cash Works')).toBeOnTheScreen();
});

test('a recurring deposit opens the editor with the recommended split, in whole cents', async () => {
  const { funding } = await open({ amount: 1000.01, isRecurring: true, destinations: [] });
  expect(await screen.findAllByText('Customize Allocation')).not.toHaveLength(0);
  await waitFor(() => expect(funding().destinations?.length).toBeGreaterThan(1));
  expect(sumDestinationsAmount(funding().destinations ?? [])).toBe(1000.01);
});

test('the page can be retried when its request fails', async () => {
  const backend = createBackend();
  backend.controls.setFault('fundingFlow', { errors: [{ message: 'No' }], times: 1 });
  await open({ amount: 1000, destinations: [to('corestone', 1000)] }, backend);
  expect(await screen.findByText('Looks like something went wrong.')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Try Again'));
  expect(await screen.findByText('100.00% of total')).toBeOnTheScreen();
});

test('the ring shows the entries of the active category, and greys the others', () => {
  const pie = {
    activeCategory: 'Stocks',
    categoryColors: { Stocks: '#804000', Cash: '#00FF00' },
    data: [
      { amount: 1, label: 'Core', category: 'Stocks' },
      { amount: 2, label: 'Cash', category: 'Cash' },
      { amount: 3, label: 'Index', category: 'Stocks' },
    ],
  };
  const [core, cash, index] = getOuterSlices(pie).map(({ fill }) => fill);
  expect([cash, new Set([core, index, '#804000']).size]).toEqual(['transparent', 3]);
  expect(getInnerSlices(pie)).toMatchObject([
    { x: 1, y: 4, fill: '#804000' },
    { x: 2, y: 2, fill: expect.not.stringMatching('#00FF00') },
  ]);
  expect(getInnerSlices({ ...pie, activeCategory: undefined })[1]?.fill).toBe('#00FF00');
});
