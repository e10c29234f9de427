import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { answer, makeUser } from '../../../core/testing';
import { user } from '../../../core/user/user';
import { userInitialState } from '../../../core/user/userState';
import { renderPage } from '../../../sdui/testing/renderPage';
import { TreasuryGTMScreen } from './TreasuryGTMScreen';

test.each([
  ['the launch', {}, 'Income paid every month'],
  ['a failure', { errors: [{ message: 'away' }] }, 'There was an error. Please try again.'],
])('closing the page with %s also ends its drawer on the home', async (_, fault, text) => {
  const calls = answer({});
  const backend = createBackend();
  backend.controls.setFault('featureAnnouncement', fault);
  const drawer = { announcementId: 'launch', type: 'Announcement/Drawer', announcementDrawerId: 'TREASURY_GTM' };
  const initial = { ...userInitialState, user: makeUser({ featureAnnouncement: drawer }) };
  const { opened } = await renderPage(<TreasuryGTMScreen />, {
    backend,
    reducers: { user: (state = initial, action) => user.reducer(state, action) },
  });
  expect(await screen.findByText(text)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(opened).toEqual([]);
  await waitFor(() => expect(calls.map(({ call }) => call)).toContain('POST /user/feaure-announcement/launch'));
});

test('a launch that failed to load can be requested again', async () => {
  answer({});
  const backend = createBackend();
  backend.controls.setFault('featureAnnouncement', { errors: [{ message: 'away' }] });
  await renderPage(<TreasuryGTMScreen />, { backend, signedInAs: 'ada@example.com' });
  const tryAgain = await screen.findByRole('button', { name: 'Try Again' });
  backend.controls.release();
  await userEvent.press(tryAgain);
  expect(await screen.findByText('Income paid every month')).toBeOnTheScreen();
});
