import { screen, userEvent } from '@testing-library/react-native';

import { createTestClient } from '../../core/graphql/testing';
import { render } from '../../design/testing/render';
import { FaqTopic } from '../../graphql/generated/schema';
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
