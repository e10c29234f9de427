import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { VelorText } from '../../foundations/text/Text';
import { openLink } from '../../ports';
import { render } from '../../testing/render';
import { InfoBubble } from './InfoBubble';
import { VelorLink } from './VelorLink';

test('a link with an address opens it, one without runs its action', async () => {
  const user = userEvent.setup();
  const onPress = jest.fn();
  await render(
    <VelorText.BodyOne>
      Read the <VelorLink title="terms" href="https://example.com/terms" onPress={onPress} /> or{' '}
      <VelorLink title="ask" onPress={onPress} />
    </VelorText.BodyOne>,
  );
  const open = jest.fn((link: string) => ({ type: link }));
  openLink.fill(open);
  await user.press(screen.getByText('terms'));
  expect(open.mock.calls).toEqual([['https://example.com/terms']]);
  expect(onPress).not.toHaveBeenCalled();
  await user.press(screen.getByText('ask'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('an info bubble opens its explanation, and dismissing closes it', async () => {
  const user = userEvent.setup();
  await render(
    <InfoBubble text="See full disclosures" drawerProps={{ title: 'Disclosures', closeButtonType: 'X' }}>
      <InfoBubble.Text text="Investing involves risk." />
    </InfoBubble>,
  );
  await user.press(screen.getByRole('button', { name: 'See full disclosures' }));
  expect(await screen.findByText('Investing involves risk.')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(screen.queryByText('Investing involves risk.')).toBeNull());
});
