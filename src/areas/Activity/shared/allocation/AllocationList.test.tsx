import { screen, userEvent } from '@testing-library/react-native';

import { renderPage } from '../../../../sdui/testing/renderPage';
import { strategySlice } from '../../../Strategy/shared/strategySlice';
import { AllocationList } from './AllocationList';

const info = (strategyKey: string, displayName: string) => ({ strategyKey, displayName }) as never;

const strategies = strategySlice.reducer(
  undefined,
  strategySlice.setState('strategyInfoSlim', [info('corestone', 'Core'), info('velor-passive', 'Index')]),
);

const destinations = [
  { destination: 'velor-passive', amount: 400, percent: 0.1236 },
  { destination: 'corestone', amount: 1_000_000, percent: 0.8764 },
];

test('parts of the same kind are one row by asset class, and each its own by strategy', async () => {
  const close = jest.fn();
  const { openedWith } = await renderPage(
    <AllocationList
      loading={false}
      header="Your next deposit"
      destinations={destinations}
      onAssetPressCallback={close}
    />,
    { reducers: { strategy: () => strategies } },
  );
  const row = await screen.findByRole('button', { name: /Stocks/ });
  expect(screen.getByText('$1,000,400.00')).toBeOnTheScreen();
  expect(screen.getByText('100.0%')).toBeOnTheScreen();
  await userEvent.press(row);
  expect(close).toHaveBeenCalledTimes(1);
  expect(openedWith).toEqual([expect.objectContaining({ assetType: 'Stocks' })]);

  await userEvent.press(screen.getByText('Asset Classes'));
  expect(screen.getAllByText(/%$/).map(({ props }) => props.children)).toEqual(['87.6%', '12.4%']);
  expect(screen.getByText('Core')).toBeOnTheScreen();
});
