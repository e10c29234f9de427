import { screen, userEvent, within } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { featureFlagsCache } from '../../../core/flags/cache';
import { A_LA_CARTE, VELOR_MENU } from '../../../core/flags/keys';
import type { FundingFlowType } from '../shared/fundingState';
import { renderInFlow } from '../shared/testing';
import { AllocationPreviewItem } from './AllocationPreviewItem';

const to = (destination: string, amount: number) => ({ destination, amount, percent: 0 });

test('a single strategy is shown by its name, without details to open', async () => {
  const backend = createBackend();
  backend.controls.setFault('ALaCarteUi', { hold: true });
  const destinations = [to('corestone', 500), to('coinvault', 0)];
  await renderInFlow(<AllocationPreviewItem />, { destinations }, { backend });
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryByText('Allocation')).toBeNull();
  backend.controls.release();
  expect(await screen.findByText('Corestone')).toBeOnTheScreen();
  expect(screen.getByText('100%')).toBeOnTheScreen();
  expect(screen.queryByText('View')).toBeNull();
});

test('several strategies are counted, and open by asset type, the largest first', async () => {
  await renderInFlow(<AllocationPreviewItem />, {
    destinations: [to('cash', 9.9), to('corestone', 390.1), to('velor-passive', 600), to('coinvault', 0)],
  });
  await screen.findByText(/^2 Assets . 3 Strategies$/);
  await userEvent.press(screen.getByText('View'));
  const sheet = within(await screen.findByLabelText('Allocation Breakdown'));
  await sheet.findByText('Corestone');
  const texts = sheet.getAllByText(/^(Index Portfolio|Corestone|.*%)$/).map(({ props }) => props.children);
  expect(texts).toEqual(['Index Portfolio', '60%', 'Corestone', '39%', '<1%']);
});

test.each<[FundingFlowType, boolean, string]>([
  ['default-funding-flow', true, 'MoneyMovements/ALaCarte'],
  ['default-funding-flow', false, 'FundingV3/AllocationReview'],
  ['rollover-investing-flow', true, 'FundingV3/AllocationReview'],
])('in the %s (own investments: %s), the investor chooses on %s', async (flowType, hasALaCarte, page) => {
  featureFlagsCache.flags = new Map([
    [VELOR_MENU, { value: true }],
    [A_LA_CARTE, { value: hasALaCarte }],
  ]);
  const { opened } = await renderInFlow(<AllocationPreviewItem />, {
    flowType,
    destinations: [to('corestone', 400), to('velor-passive', 600)],
  });
  await userEvent.press(await screen.findByText('View'));
  await userEvent.press(await screen.findByText('choose your own investments.'));
  expect(opened).toEqual([page]);
});
