/*
 * Tests the content card and the chip through what a user sees and presses. The draw helper puts
 * an element inside a test client and an action handler that the test can inspect. The dismissal
 * test keeps one client and one backend over two mounts, as when a page is opened again.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../service/backend';
import { createTestClient } from '../../core/graphql/testing';
import { render } from '../../design/testing/render';
import { SduiSurroundings } from '../testing/SduiSurroundings';
import type { UiAction } from '../uiAction/types';
import { SduiUiActionProvider } from '../uiAction/uiAction';
import { Chip } from './Chip';
import { SimpleContentCard } from './SimpleContentCard';

/**
 * Jest moves the mock below above this line and only accepts outside variables whose names start
 * with "mock". The factory reads it when the hook is called, after it has been assigned.
 */
const mockTrack = jest.fn();
jest.mock('../../core/analytics/facade', () => ({ useTrackEvent: () => mockTrack }));

const action: UiAction = { __typename: 'DoNothingUiAction' };

const draw = (card: React.ReactElement, handleUiAction = jest.fn(), client = createTestClient()) => (
  <SduiSurroundings client={client}>
    <SduiUiActionProvider handleUiAction={handleUiAction}>{card}</SduiUiActionProvider>
  </SduiSurroundings>
);

test('a dismissed card is also dismissed on the service, stays away, and the next one takes its place', async () => {
  const backend = createBackend();
  const client = createTestClient({ backend });
  const handle = jest.fn();
  const postDismiss = jest.fn();
  const card = (id: string) =>
    draw(
      <SimpleContentCard uniqueId={id} title={`Card ${id}`} {...{ action, postDismiss }} canBeDismissed />,
      handle,
      client,
    );
  const { rerender, unmount } = await render(card('one'));
  await userEvent.press(screen.getByText('Card one'));
  // The press hit the title, not the cross: a card that can be dismissed ignores its action.
  expect(handle).not.toHaveBeenCalled();

  // The cross must be the only button: a disabled outer button would disable it for screen readers.
  await userEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('Card one')).toBeNull();
  expect(postDismiss).toHaveBeenCalledTimes(1);
  // The card doesn't await the mutation, so the call may arrive after the card has gone.
  await waitFor(() => expect(backend.controls.callsOf('SetPromptAsSeen')).toHaveLength(1));
  expect(backend.controls.callsOf('SetPromptAsSeen')[0]!.input).toEqual({ promptId: 'one' });
  expect(mockTrack).toHaveBeenCalledWith('dismiss-simple-content-card', { title: 'Card one', subtitle: '' });

  // React keeps the same component instance and only changes its props. If the card remembered the
  // dismissal in its own state instead of by id, the second card would be hidden too.
  await rerender(card('two'));
  expect(screen.getByText('Card two')).toBeOnTheScreen();
  // The cache still has the card when its page opens again.
  await unmount();
  // A new mount starts without component state, so only the store outside the component can still
  // hide the card.
  await render(card('one'));
  expect(screen.queryByText('Card one')).toBeNull();
});

test('a permanent card runs its action; its link needs an address', async () => {
  const handle = jest.fn();
  // The text alone isn't enough for a link.
  const disclosure = { text: 'Terms', url: '' };
  await render(
    draw(<SimpleContentCard uniqueId="a" title="Card" subtitle="More" {...{ action, disclosure }} />, handle),
  );
  expect(screen.queryByText('Terms')).toBeNull();
  await userEvent.press(screen.getByText('Card'));
  // The card passes only the action; the handler receives two further arguments, both undefined
  // here.
  expect(handle).toHaveBeenCalledWith(action, undefined, undefined);
});

// The rows cover a missing colour, a colour for each mode and a colour with only a default.
test.each([
  [undefined, '#CAF8EC'],
  [{ light: 'gold', dark: 'orange' }, 'orange'],
  [{ default: 'gold' }, 'gold'],
])('the background of a chip with the colour %o in dark mode is %s', async (color, backgroundColor) => {
  // The action gives the chip the button role by which it is found below.
  await render(draw(<Chip title="New" action={action} color={color} />), { mode: 'dark' });
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
});
