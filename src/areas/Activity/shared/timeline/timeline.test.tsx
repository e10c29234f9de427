import { screen, userEvent } from '@testing-library/react-native';

import { renderPage } from '../../../../sdui/testing/renderPage';
import { OrderDetails } from './OrderDetails';
import { TransferTimeline } from './TransferTimeline';

const step = (title: string, isHidden = false) => ({
  title,
  isHidden,
  details: null,
  isCompleted: true,
  isWarning: false,
  highlightText: null,
});

const texts = () => screen.queryAllByText(/^[A-D]$|More Steps$/).map(({ props }) => props.children);

test('minor steps are collapsed into the step before them', async () => {
  const steps = [step('A'), step('B', true), step('C', true), step('D')];
  await renderPage(<TransferTimeline timelineSteps={steps} currentScreen="here" />);
  expect(texts()).toEqual(['A', 'Show More Steps', 'D']);
  await userEvent.press(screen.getByText('Show More Steps'));
  expect(texts()).toEqual(['A', 'Hide More Steps', 'B', 'C', 'D']);
});

test('a detail with an explanation opens it', async () => {
  const extraInfo = { header: 'Why this day?', body: 'The market is closed until then.' };
  const details = [
    { label: 'Amount', value: '$5.00' },
    { label: 'Expected', value: 'Monday', extraInfo },
  ];
  await renderPage(<OrderDetails title="Details" details={details} />);
  await userEvent.press(screen.getByText('Monday'));
  expect(await screen.findByText('The market is closed until then.')).toBeOnTheScreen();
});
