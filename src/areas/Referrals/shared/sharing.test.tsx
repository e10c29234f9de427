import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Share } from 'react-native';

import { ada } from '../../../core/analytics/testing';
import { analyticsClient } from '../../../core/analytics/testServices';
import { reducer as appState } from '../../../core/appState/state';
import { showAlert } from '../../../platform/alert';
import { referralLinks } from '../../../platform/referralLinks';
import { askForStoreReview } from '../../../platform/storeReview';
import { renderPage } from '../../../sdui/testing/renderPage';
import { ReferralsShareButton, type ShareButtonProps } from './ShareButton';
import { shareContent } from './sharing';

let mockOs = 'ios';
jest.mock('../../../platform/os', () => ({
  get os() {
    return mockOs;
  },
}));
jest.mock('../../../platform/storeReview');
jest.mock('../../../platform/alert');

const showShareSheet = jest.fn(async () => {});
const createUniversalObject = jest
  .spyOn(referralLinks, 'createUniversalObject')
  .mockImplementation(async () => ({ showShareSheet }));

const eventsNamed = (name: string) =>
  analyticsClient.track.mock.calls.filter(([event]) => event === name).map(([, properties]) => properties);

beforeEach(() => {
  jest.clearAllMocks();
  mockOs = 'ios';
  jest.mocked(askForStoreReview).mockResolvedValue(true);
});

const press = async (props: ShareButtonProps, referralCode: string | undefined) => {
  const user = { ...ada, preferredName: 'Ann', referralCode, referrerId: 'INVITER' };
  const page = await renderPage(<ReferralsShareButton {...props} />, { user, reducers: { appState } });
  await userEvent.press(screen.getByText('Share Link'));
  return page;
};

test('the user’s code is shared, and the caller’s options override the Yieldbox texts', async () => {
  // Only there does the share sheet put the app in the background.
  mockOs = 'android';
  const { store } = await press({ branchOptions: { title: 'Mine' } }, 'ANN/1');
  expect(createUniversalObject).toHaveBeenCalledWith(
    'ANN/1',
    expect.objectContaining({
      title: 'Mine',
      contentDescription: expect.stringContaining('highest yielding cash option'),
    }),
  );
  expect(showShareSheet).toHaveBeenCalledWith(
    { messageBody: expect.stringContaining('Check out Yieldbox') },
    { channel: 'inApp', feature: 'share', referralCode: 'ANN/1' },
    { $desktop_url: expect.stringMatching(/\/join-now\?r=ANN%2F1$/) },
  );
  expect(store.getState().appState.safeBackground).toBe(true);
  expect(eventsNamed('share-velor')).toEqual([
    expect.objectContaining({ entryPoint: 'unknown', contentId: 'none', completed: true }),
  ]);
});

test('without a referral code nothing is shared, and an alert is shown', async () => {
  await press({}, undefined);
  expect(showAlert).toHaveBeenCalledWith('Invite Error', expect.any(String));
  expect(createUniversalObject).not.toHaveBeenCalled();
  expect(eventsNamed('share-velor')).toEqual([]);
});

test('an article is shared with its full address, and tracked without the query', async () => {
  const { store } = await renderPage(<ReferralsShareButton />);
  const sheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({ action: Share.dismissedAction, activityType: undefined });
  const permalink = 'https://news.example/a?source=app';
  await store.dispatch(shareContent({ title: 'Rates', permalink, symbols: ['VLR'] }));
  expect(sheet.mock.lastCall?.[0]).toEqual({ message: 'Rates', url: permalink });
  const tracked = { completed: false, permalink, url: 'https://news.example/a', symbol: 'VLR' };
  await waitFor(() => expect(eventsNamed('share-research')).toEqual([expect.objectContaining(tracked)]));
});
