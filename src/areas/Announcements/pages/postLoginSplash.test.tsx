import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { renderPage } from '../../../sdui/testing/renderPage';
import { PostLoginSplash } from './PostLoginSplash';

jest.mock('../../Settings/shared/pushPermission', () => ({ shouldNavigateToPushNotifications: async () => false }));

test.each([
  ['is marked as seen', {}],
  ['can’t be marked as seen', { errors: [{ message: 'away' }] }],
])('a splash that %s continues to the next page', async (_, fault) => {
  const backend = createBackend();
  backend.controls.setFault('SetPostLoginSplashAsSeen', fault);
  const { opened } = await renderPage(<PostLoginSplash />, {
    backend,
    signedInAs: 'nia+splash@example.com',
    reducers: { onboardV2: (state = { isFetchingOnboardingState: false, isVerifyingEmail: false }) => state },
  });
  await userEvent.press(await screen.findByText('Continue'));
  await waitFor(() => expect(opened).toEqual(['PhoneNumberEntry']));
});
