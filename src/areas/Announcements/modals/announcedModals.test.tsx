import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { useScreenFocus } from '../../../core/ports';
import { answer, makeUser } from '../../../core/testing';
import { user } from '../../../core/user/user';
import { type FeatureAnnouncement, userInitialState } from '../../../core/user/userState';
import { useNavigation } from '../../../navigation/hooks';
import { getRouteNames } from '../../../navigation/routeNames';
import { renderPage } from '../../../sdui/testing/renderPage';
import { DistributionAnnouncementModal } from './DistributionAnnouncement';
import { GTMAnnouncementModal } from './GTMAnnouncement';

jest.mock('../../VideoTour/shared/players/ControlledVideo', () => ({ ControlledVideo: () => null }));

getRouteNames.fill(() => new Set(['Strategy', 'Fees']));
useScreenFocus.fill(useNavigation);

const onExit = jest.fn();
beforeEach(() => {
  onExit.mockClear();
  analyticsClient.track.mockClear();
});

const current = (name: string, content: object = {}): FeatureAnnouncement => ({
  announcementId: name,
  type: 'Announcement/Url',
  url: `velorinvest://velornative/announcement/${name}`,
  ...content,
});

const renderModal = async (page: ReactElement, featureAnnouncement: FeatureAnnouncement | null) => {
  const calls = answer({});
  const initial = { ...userInitialState, user: makeUser({ featureAnnouncement }) };
  const backend = createBackend();
  const rendered = await renderPage(page, {
    backend,
    signedInAs: 'otis@example.com',
    reducers: {
      user: (state = initial, action) => user.reducer(state, action),
      accounts: () => ({ generalAccountSwitcherId: 'T1' }) as never,
    },
  });
  const seen = () => calls.map(({ call }) => call).filter((call) => call.includes('feaure'));
  return { ...rendered, backend, seen };
};

test('a launch shows its own announcement, and exits once', async () => {
  const launch = current('ark', { title: { value: 'Private companies' }, secondaryAction: { label: 'Later' } });
  const { opened, seen } = await renderModal(<GTMAnnouncementModal onExit={onExit} />, launch);
  expect(await screen.findByText('Private companies')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Later'));
  expect([onExit.mock.calls.length, opened]).toEqual([1, []]);
  await waitFor(() => expect(seen()).toEqual(['POST /user/feaure-announcement/ark']));
});

test('a launch without its own announcement shows the home’s content, and ends no other one', async () => {
  const { opened, seen } = await renderModal(<GTMAnnouncementModal onExit={onExit} />, current('cash'));
  await userEvent.press(await screen.findByText('Explore the fund'));
  expect(opened).toEqual(['Home', 'Strategy']);
  expect(seen()).toEqual([]);
});

test('a launch stays open when a refresh fails', async () => {
  const { backend, client } = await renderModal(<GTMAnnouncementModal onExit={onExit} />, null);
  await screen.findByText('Explore the fund');
  backend.controls.setFault('HomeNotifications', { errors: [{ message: 'Not now' }] });
  await act(() => client.refetchQueries({ include: 'active' }).catch(() => {}));
  expect(screen.getByText('Explore the fund')).toBeOnTheScreen();
  expect(onExit).not.toHaveBeenCalled();
});

test('a distribution shows the paid amount, and opens its strategy', async () => {
  const { opened } = await renderModal(<DistributionAnnouncementModal onExit={onExit} />, current('income'));
  expect(await screen.findByText(/^\$4,907/)).toHaveTextContent('$4,907.74');
  await userEvent.press(screen.getByText('See the strategy'));
  expect([onExit.mock.calls.length, opened]).toEqual([1, ['Strategy']]);
  expect(analyticsClient.track.mock.calls.map(([name]) => name)).toEqual([
    'income-announcement-modal-triggered',
    'income-announcement-go-to-strategy',
    'income-announcement-modal-closed',
  ]);
});
