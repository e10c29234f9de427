import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import * as system from '../../../platform/pushPermission';
import { renderPage } from '../../../sdui/testing/renderPage';
import { PushNotificationsScreen } from './PushNotifications';

jest.mock('../../../platform/alert');
jest.mock('../../../platform/deviceId', () => ({ getDeviceId: async () => 'phone' }));
jest.mock('../../../platform/pushPermission', () => ({
  readPushPermission: jest.fn(),
  requestPushPermission: jest.fn(),
  createPushChannel: jest.fn(),
}));

let mockListener: (previous: string, next: string) => void;
jest.mock('../../../platform/appState', () => ({
  useAppStateChange: (follow: typeof mockListener) => {
    mockListener = follow;
  },
}));

const REPORT = 'UpdateDeviceNotificationStatus';

const allow = (isGranted: boolean) =>
  jest.mocked(system.readPushPermission).mockResolvedValue({ isGranted, canAskAgain: true });

const open = async (notificationGroupId?: string, backend = createBackend()) => ({
  ...(await renderPage(PushNotificationsScreen, {
    backend,
    signedInAs: 'ben@example.com',
    params: { notificationGroupId },
  })),
  reported: () => backend.controls.callsOf(REPORT).map(({ input }) => input),
});

/** Simulates the return from the phone's settings. */
const returnToApp = () => act(async () => mockListener('background', 'active'));

test('a permission that changes while the page is open is reported, and reported again after a failure', async () => {
  allow(false);
  const backend = createBackend();
  const { reported } = await open(undefined, backend);
  const group = () => screen.queryByRole('button', { name: 'News' });
  expect(await screen.findByText('News')).toBeOnTheScreen();
  expect(group()).toBeNull();
  expect(reported()).toEqual([]);

  backend.controls.setFault(REPORT, { errors: [{ message: 'down' }], times: 1 });
  allow(true);
  await returnToApp();
  await waitFor(() => expect(reported()).toHaveLength(1));
  await returnToApp();
  await waitFor(() =>
    expect(reported()).toEqual([
      { deviceId: 'phone', isEnabled: true },
      { deviceId: 'phone', isEnabled: true },
    ]),
  );
  await waitFor(() => expect(group()).toBeOnTheScreen());
});

test('a group shows its own topics, and a missing group shows none', async () => {
  allow(false);
  const { unmount } = await open('Strategies');
  expect(await screen.findByText('Strategy updates')).toBeOnTheScreen();
  await fireEvent(screen.getAllByRole('switch')[0]!, 'valueChange', false);
  await waitFor(() => expect(screen.getAllByRole('switch')[0]).toHaveProp('value', false));
  await unmount();
  await open('Gone');
  expect(await screen.findByText('Gone')).toBeOnTheScreen();
  expect(screen.queryAllByRole('switch')).toEqual([]);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
});
