import { jsonStorage } from '../../../core/storage/jsonStorage';
import { showAlert } from '../../../platform/alert';
import * as platform from '../../../platform/pushPermission';
import {
  pushPermission,
  shouldNavigateToPushNotifications,
  USER_DECLINED_PUSH_NOTIFICATIONS_KEY,
} from './pushPermission';

jest.mock('../../../platform/errorReporter');
jest.mock('../../../platform/alert');
jest.mock('../../../platform/pushPermission', () => ({
  readPushPermission: jest.fn(),
  requestPushPermission: jest.fn(),
  createPushChannel: jest.fn(),
}));
const system = jest.mocked(platform);

const setUp = (isGranted: boolean, canAskAgain: boolean, answer = false) => {
  jest.clearAllMocks();
  system.readPushPermission.mockResolvedValue({ isGranted, canAskAgain });
  system.requestPushPermission.mockResolvedValue(answer);
};

const alertTitles = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);

test.each([
  ['granted before', true, false, false, 0, []],
  ['asked, and allowed', false, true, true, 1, []],
  ['asked, and refused', false, true, false, 1, ['Push notifications denied']],
  ['refused for good', false, false, false, 0, ['Push Notifications']],
] as const)('enabling notifications: %s', async (_, isGranted, canAskAgain, answer, questions, alerts) => {
  setUp(isGranted, canAskAgain, answer);
  await pushPermission.enable();
  expect(system.requestPushPermission).toHaveBeenCalledTimes(questions);
  expect(alertTitles()).toEqual(alerts);
});

test('enabling notifications does not throw if the system fails', async () => {
  setUp(false, true);
  system.readPushPermission.mockRejectedValue(new Error('no such service'));
  await expect(pushPermission.enable()).resolves.toBeUndefined();
  expect(alertTitles()).toEqual([]);
});

test('new users are asked until they decline, or until the permission is granted', async () => {
  setUp(false, true);
  expect(await shouldNavigateToPushNotifications()).toBe(true);
  await jsonStorage.set(USER_DECLINED_PUSH_NOTIFICATIONS_KEY, false);
  expect(await shouldNavigateToPushNotifications()).toBe(true);
  await jsonStorage.set(USER_DECLINED_PUSH_NOTIFICATIONS_KEY, true);
  expect(await shouldNavigateToPushNotifications()).toBe(false);
  await jsonStorage.set(USER_DECLINED_PUSH_NOTIFICATIONS_KEY, false);
  setUp(true, false);
  expect(await shouldNavigateToPushNotifications()).toBe(false);
});
