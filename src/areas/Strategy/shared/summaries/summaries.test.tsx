import { screen, userEvent } from '@testing-library/react-native';

import { useContentInteractionContextTrackTap } from '../../../../sdui/atoms/ports';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { strategySlice } from '../strategySlice';
import { StrategySummaries } from './StrategySummaries';

const holding = {
  displayDetails: { displayName: 'Northwell' },
  action: { __typename: 'DoNothingUiAction' },
  disclaimer: { title: 'Not advice', description: 'Prices can fall.' },
};

const summaries = [
  {
    strategy: { strategyKey: 'corestone', displayName: 'Corestone' },
    tradeInfoLabel: 'Two trades',
    trades: [
      { strategyActivityInfoId: 't1', actionLabel: 'Increased', timeSinceTrade: 'Last week', holdingInfo: holding },
    ],
    readMoreAction: { text: 'Read more', action: null },
  },
  { strategy: { strategyKey: '', displayName: 'Nameless' } },
];

test('a strategy expands to its trades, and taps are tracked', async () => {
  const track = jest.fn();
  useContentInteractionContextTrackTap.fill(() => track);
  await renderPage(<StrategySummaries strategySummaries={summaries as never} />, {
    reducers: { strategy: strategySlice.reducer },
  });
  expect(screen.queryByText('Nameless')).toBeNull();
  expect(screen.queryByText('Northwell')).toBeNull();
  await userEvent.press(screen.getByText('Corestone'));
  await userEvent.press(screen.getByText('Northwell'));
  expect(screen.queryByText('Read more')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'More information' }));
  expect(await screen.findByText('Prices can fall.')).toBeOnTheScreen();
  expect(track.mock.calls).toEqual(
    ['portfolio_recap_expand_strategy', 'portfolio_recap_holding_view_more'].map((id) => [
      id,
      { strategyKey: 'corestone', entryPoint: 'portfolio_recap' },
    ]),
  );
});
