import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { createBackend } from '../../../../service/backend';
import { VelorText } from '../../../design/foundations/text/Text';
import { Drawer } from '../../../design/widgets/drawer/Drawer';
import { getGlobalDrawers } from '../../../sdui/globalDrawer/registry';
import { renderPage } from '../../../sdui/testing/renderPage';
import { pushPermission } from '../../Settings/shared/pushPermission';
import { announcements } from '../area';
import { DeviceNotifications } from './DeviceNotifications';

jest.mock('../../../platform/deviceId', () => ({ getDeviceId: async () => 'phone-1' }));
jest.mock('../../Settings/shared/pushPermission', () => ({
  pushPermission: { areEnabled: async () => false, enable: jest.fn() },
}));

/** Home page that another sheet covers at first. */
const Home = () => {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <DeviceNotifications />
      <Drawer show={isOpen} onDismiss={() => setIsOpen(false)} label="News">
        <VelorText.BodyOne onPress={() => setIsOpen(false)}>Close the news</VelorText.BodyOne>
      </Drawer>
    </>
  );
};

/** Waits longer than the delay of the invitation. */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 1700)));

test('the invitation appears once, when nothing covers the home, even if the home mounts again', async () => {
  const backend = createBackend();
  getGlobalDrawers.fill(() => announcements.drawers!);
  const home = await renderPage(<Home />, { backend, signedInAs: 'otis@example.com' });
  const sent = (name: string) => backend.controls.callsOf(name);
  await waitFor(() => expect(sent('UpdateDeviceNotificationStatus')).toHaveLength(1));
  expect(sent('UpdateDeviceNotificationStatus')[0]?.input).toMatchObject({ isEnabled: false, isShowingPopup: true });
  await pause();
  expect(screen.queryByText('Turn on notifications')).toBeNull();

  await home.lock(true);
  await home.lock(false);
  await home.setFocused(false);
  await userEvent.press(await screen.findByText('Close the news'));
  await pause();
  expect(screen.queryByText('Turn on notifications')).toBeNull();

  await home.setFocused(true);
  await userEvent.press(await screen.findByText('Turn on notifications', {}, { timeout: 4000 }));
  expect(pushPermission.enable).toHaveBeenCalledTimes(1);
  expect(sent('DeviceNotificationDrawerPopup')).toHaveLength(1);
});
