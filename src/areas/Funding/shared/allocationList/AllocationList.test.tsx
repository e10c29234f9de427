import { act, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { renderPage } from '../../../../sdui/testing/renderPage';
import { AllocationList } from './AllocationList';

const row = (assetType: string, percent: number, amount: number) => ({
  assetType,
  percent,
  amount,
  color: { default: 'rgb(1, 2, 3)' },
});

const barWidths = () =>
  screen.getAllByTestId('allocation-bar').map(({ props }) => StyleSheet.flatten(props.style).width);

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('bars are relative to the largest one, and all except cash open the page of their asset type', async () => {
  const { openedWith } = await renderPage(
    <AllocationList
      loading={false}
      primaryStatAttribute="percent"
      secondaryStatAttribute="amount"
      assetClassRecommendations={[
        row('PrivateCredit', 0.6, 1234.5),
        row('Cash', 0.3, 617.25),
        row('AbsoluteReturn', 0, 0),
      ]}
    />,
  );
  await act(async () => jest.advanceTimersByTime(1100));
  expect(barWidths()).toEqual(['100%', '50%', '0%']);
  expect(screen.getByText('60.0%')).toBeOnTheScreen();
  expect(screen.getByText('$1,234.50')).toBeOnTheScreen();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByText('Cash'));
  await user.press(screen.getByText('Credit'));
  expect(openedWith).toEqual([
    { assetType: 'PrivateCredit', actionOverride: { label: 'Back to Portfolio', action: expect.any(Function) } },
  ]);
});
