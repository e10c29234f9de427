import { screen, userEvent } from '@testing-library/react-native';

import { makeUser } from '../../core/testing';
import type { UserRecord } from '../../core/user/userState';
import { renderPage } from '../../sdui/testing/renderPage';
import { ApiAnnouncement } from './ApiAnnouncement';

const renderBanner = (permanent: object, state: UserRecord['state'] = 'churned') =>
  renderPage(<ApiAnnouncement />, { user: makeUser({ state, announcement: { permanent: permanent as never } }) });

test('the banner opens a drawer with more information', async () => {
  await renderBanner({
    text: 'Welcome back',
    moreInfo: 'No fees for three months.',
    actionToDispatch: () => ({ type: 'x' }),
  });
  await userEvent.press(screen.getByText('Welcome back'));
  expect(await screen.findByText('No fees for three months.')).toBeOnTheScreen();
});

test.each([
  ['without a text', { text: '', moreInfo: 'More' }, 'churned'],
  ['with an action from the service', { text: 'Welcome', actionToDispatch: 'goHome' }, 'churned'],
  ['for a user without an account', { text: 'Welcome', moreInfo: 'More' }, 'open'],
] as const)('there is no banner %s', async (_, permanent, state) => {
  await renderBanner(permanent, state);
  expect(screen.queryByText('Welcome')).toBeNull();
});
