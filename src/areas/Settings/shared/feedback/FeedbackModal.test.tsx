import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { startSession } from '../../../../core/session';
import { answer } from '../../../../core/testing';
import { render } from '../../../../design/testing/render';
import { FeedbackModal } from './FeedbackModal';

const open = async () => {
  const onExit = jest.fn();
  const onSubmit = jest.fn();
  const page = await render(
    <FeedbackModal
      topicId="a-question"
      navTitle="Ask"
      inputLabel="Question"
      inputPlaceholder="Type here"
      onExit={onExit}
      onSubmit={onSubmit}
    />,
  );
  return { ...page, onExit, onSubmit, user: userEvent.setup() };
};

beforeEach(() => startSession());

test.each([
  ['refused', { success: false }, 'Failed to submit', 'Okay', 'Why?'],
  ['accepted', { success: true }, 'Thank you! Your feedback has been received.', 'Done', ''],
])('what was %s is told, and the text kept until it has arrived', async (_, reply, title, button, kept) => {
  const calls = answer({ 'POST /feedback/a-question': reply });
  const { user, onExit, onSubmit, unmount } = await open();
  await user.type(screen.getByLabelText('Question'), 'Why?');
  await user.press(screen.getByText('Submit'));
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(calls.at(-1)?.body).toEqual({ feedback: 'Why?' });
  expect(onSubmit).toHaveBeenCalledTimes(1);
  await user.press(screen.getByText(button));
  await user.press(screen.getByText(button));
  expect(onExit).toHaveBeenCalledTimes(1);
  await act(async () => unmount());

  await open();
  await waitFor(() => expect(screen.getByLabelText('Question')).toHaveProp('value', kept));
});

test('nobody reads what the last investor typed', async () => {
  const { user, unmount } = await open();
  await user.type(screen.getByLabelText('Question'), 'Mine');
  await act(async () => unmount());
  startSession();
  await open();
  expect(screen.getByLabelText('Question')).toHaveProp('value', '');
});
