/*
 * Renders the hub row and both kinds of performance pill, and checks the text and colour that come
 * out for a given change. Missing figures have to read as zero, and the two pills have to agree
 * with each other.
 */
import { screen } from '@testing-library/react-native';

import { renderPage } from '../../../sdui/testing/renderPage';
import { PercentChangePill } from '../../Performance/shared/benchmarks/PercentChangePill';
import { HoldingsHubRow } from './HoldingsHubRow';
import { PerformancePill } from './PerformancePill';

test('a holding without figures counts as unchanged', async () => {
  await renderPage(<HoldingsHubRow item={{ id: 'one', performanceData: null, displayData: null } as never} />);
  expect(screen.getAllByText('+0.00%')).toHaveLength(3);
});

// The second case guards the rounding: -0.00001 is -0.001 percent, which has to appear as an
// unsigned zero in the gain colour, not as a red -0.00%.
test.each([
  [0, '+0.00%', '#008B00'],
  [-0.00001, '+0.00%', '#008B00'],
  [-0.0049, '-0.49%', '#F14139'],
  [0.0123, '+1.23%', '#008B00'],
])('a change of %s is shown as %s, with the same colour in both pills', async (change, text, color) => {
  await renderPage(
    <>
      <PerformancePill performance={change} />
      <PercentChangePill percent={change} />
    </>,
  );
  const pills = screen.getAllByText(text);
  expect(pills).toHaveLength(2);
  for (const pill of pills) expect(pill).toHaveStyle({ color: expect.stringMatching(new RegExp(color, 'i')) });
});
