import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import type { NavState } from '../../../core/navigation/types';
import { PricingAnnouncementDocument } from '../../../graphql/generated/operations';
import { pressBack } from '../../../navigation/backPress';
import { type PageOptions, renderPage } from '../../../sdui/testing/renderPage';
import { PricingAnnouncementPage } from '../pricing/pages/PricingAnnouncementPage';
import { PricingAnnouncementScreen } from './PricingAnnouncementScreen';

const onExit = jest.fn();
beforeEach(() => onExit.mockClear());

const renderAnnouncement = (options: PageOptions = {}) =>
  renderPage(<PricingAnnouncementScreen onExit={onExit} />, {
    backend: createBackend(),
    signedInAs: 'ben@example.com',
    ...options,
  });

test('an empty announcement closes once, and only while it is in front', async () => {
  const backend = createBackend();
  backend.controls.setFault('PricingAnnouncement', { hold: true });
  const { setFocused, client } = await renderAnnouncement({ backend, signedInAs: 'nia@example.com' });
  await setFocused(false);
  await act(async () => backend.controls.release());
  await waitFor(() => expect(client.readQuery({ query: PricingAnnouncementDocument })).not.toBeNull());
  expect(onExit).not.toHaveBeenCalled();
  await setFocused(true);
  await setFocused(false);
  await setFocused(true);
  expect(onExit).toHaveBeenCalledTimes(1);
});

test('a deposit in progress beneath other pages is not replaced by a new one', async () => {
  const page = (routeName: string) => ({ key: routeName, routeName });
  const nav: NavState = {
    key: 'root',
    index: 1,
    routes: [{ ...page('Main'), index: 0, routes: [page('FundingV3/Confirm')] }, page('GlobalModal')],
  };
  const rendered = await renderAnnouncement({ reducers: { nav: () => nav } });
  expect(await screen.findByText('View Portfolio Fee Summary')).toBeOnTheScreen();
  expect(screen.queryByText('Make a Deposit')).toBeNull();
  await rendered.unmount();
  const { opened } = await renderAnnouncement();
  await userEvent.press(await screen.findByText('Make a Deposit'));
  expect(opened).toEqual(['Add']);
});

test('the back key closes the fee summary, and the announcement beneath it stays', async () => {
  const { store } = await renderAnnouncement();
  await userEvent.press(await screen.findByText('View Portfolio Fee Summary'));
  expect(await screen.findByText('Fee Summary')).toBeOnTheScreen();
  await act(async () => void store.dispatch(pressBack()));
  expect(screen.queryByText('Fee Summary')).toBeNull();
  expect(screen.getByText('View Portfolio Fee Summary')).toBeOnTheScreen();
  expect(onExit).not.toHaveBeenCalled();
});

test('a page of an unknown kind stays empty', async () => {
  await renderPage(<PricingAnnouncementPage page={{ __typename: 'PricingAnnouncementPageFilm' } as never} />);
  expect(screen.toJSON()).toBeNull();
});
