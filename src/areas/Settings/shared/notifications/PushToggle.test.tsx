import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../../service/backend';
import { useUserSettingsQuery } from '../../../../graphql/generated/operations';
import { makeFragmentData } from '../../../../graphql/generated/typed';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { PushToggle, PushToggleRow_NotificationToggle } from './PushToggle';

const CHANGE = 'TogglePushNotificationStatus';

/** The same topic shown twice, as on two pages. */
const Topic = () => {
  const group = useUserSettingsQuery().data?.userSettings?.pushNotificationsSettings?.[0];
  if (group?.__typename !== 'NotificationGroup') return null;
  const topic = group.notificationChildren?.[0];
  if (topic?.__typename !== 'NotificationToggle') return null;
  const data = makeFragmentData(topic, PushToggleRow_NotificationToggle);
  return (
    <>
      <PushToggle notificationToggle={data} />
      <PushToggle notificationToggle={data} overrides={{ title: 'Get Daily Notifications', subLabel: '' }} />
    </>
  );
};

const positions = () => screen.getAllByRole('switch').map(({ props }) => props.value);

test('a topic switches wherever it is shown, and back if the service refuses', async () => {
  const backend = createBackend();
  await renderPage(<Topic />, { backend, signedInAs: 'ben@example.com' });
  await screen.findByText('Get Daily Notifications');
  expect(screen.getAllByText('When money has moved')).toHaveLength(1);
  expect(positions()).toEqual([true, true]);

  backend.controls.setFault(CHANGE, { hold: true, errors: [{ message: 'Not now' }] });
  await fireEvent(screen.getAllByRole('switch')[1]!, 'valueChange', false);
  await waitFor(() => expect(positions()).toEqual([false, false]));
  backend.controls.release(CHANGE);
  await waitFor(() => expect(positions()).toEqual([true, true]));
  expect(backend.controls.callsOf(CHANGE)).toMatchObject([
    { input: { toggleGroupName: 'TRANSFERS', isToggledOn: false } },
  ]);
});
