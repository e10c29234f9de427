/*
 * Tests the question section against a test client: opening an answer, and keeping the loaded
 * questions when a later request fails.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { createBackend } from '../../../service/backend';
import { createTestClient } from '../../core/graphql/testing';
import { render } from '../../design/testing/render';
import { FaqTopic } from '../../graphql/generated/schema';
import { errorReporter } from '../../platform/errorReporter';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import { FAQSection } from './FAQSection';

jest.mock('../../core/analytics/facade', () => ({ useTrackEvent: () => jest.fn() }));

test('a question opens its answer', async () => {
  await render(
    <SduiSurroundings client={createTestClient()}>
      <FAQSection topic={FaqTopic.YIELDBOX} />
    </SduiSurroundings>,
  );
  await userEvent.press(await screen.findByText('Can I switch it off?'));
  expect(await screen.findByText(/Yes, in the settings/)).toBeOnTheScreen();
});

test('the questions stay when a refresh fails, which is reported once', async () => {
  // The spy only counts calls; the real method still runs.
  const report = jest.spyOn(errorReporter, 'captureException');
  const backend = createBackend();
  const client = createTestClient({ backend });
  const section = (
    <SduiSurroundings client={client}>
      <FAQSection topic={FaqTopic.YIELDBOX} />
    </SduiSurroundings>
  );
  const { rerender } = await render(section);
  await screen.findByText('Can I switch it off?');
  // Set once the questions are on the screen, so the first request succeeds and the refresh fails.
  backend.controls.setFault('FAQSection_Query', { errors: [{ message: 'Not now' }] });
  // Waits until React has applied the failure. The catch keeps a rejected refresh from ending the
  // test.
  await act(() => client.refetchQueries({ include: 'active' }).catch(() => {}));
  // Renders again with the same error, which must not raise the count checked below.
  await rerender(section);
  expect(screen.getByText('Can I switch it off?')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledTimes(1);
});
