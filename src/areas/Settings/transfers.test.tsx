import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { admin } from '../../core/accounts/admin';
import { featureFlagsCache } from '../../core/flags/cache';
import { LEVELFILL } from '../../core/flags/keys';
import { startAccountOpeningForOnboarding } from '../../core/ports';
import { startSession } from '../../core/session';
import { logFailure } from '../../core/store/logFailure';
import type { Thunk } from '../../core/store/types';
import { answer, makeAccount } from '../../core/testing';
import { VelorText } from '../../design/foundations/text/Text';
import { getGlobalDrawers } from '../../sdui/globalDrawer/registry';
import { renderPage } from '../../sdui/testing/renderPage';
import { getRecurring, reducer as automaticDeposits } from '../Banks/shared/automaticDepositsState';
import { AccountTransfers } from './AccountTransfers';
import { ProfileList } from './profile/ProfileList';

const onHold = { ...makeAccount().permissions, canLinkBank: false };
const bank = { id: 'b1', accountId: 'A1', title: 'Checking', subtitle: '••••4417' };

const Drawer = ({ blockedActionType }: { blockedActionType: string }) => (
  <VelorText.BodyOne>{`On hold: ${blockedActionType}`}</VelorText.BodyOne>
);

beforeEach(() => {
  startSession();
  getGlobalDrawers.fill(() => ({ verifyAccount: async () => Drawer }));
});

/** The first request for the banks fails, the second succeeds. */
const openTransfers = async (accounts = [makeAccount()]) => {
  answer({ 'GET /user/v2/banks': { success: false, errorMsg: 'The banks rest' } });
  const page = await renderPage(<AccountTransfers />, { reducers: { automaticDeposits } });
  await act(async () => void page.store.dispatch(admin.setState('accounts', accounts)));
  expect(await screen.findByText('The banks rest')).toBeOnTheScreen();
  answer({ 'GET /user/v2/banks': { success: true, banks: [bank, { ...bank, id: 'b2', accountId: 'A2' }] } });
  await page.setFocused(false);
  await page.setFocused(true);
  expect(await screen.findAllByText('Checking')).toHaveLength(2);
  return page;
};

test('failed banks are loaded again on return, and choosing an account type that is missing starts its opening', async () => {
  const open = jest.fn(() => () => undefined);
  startAccountOpeningForOnboarding.fill(open);
  const { store } = await openTransfers();
  const user = userEvent.setup();
  await user.press(screen.getByText('Accounts'));
  await user.press(await screen.findByText('Open a retirement account'));
  expect(open).toHaveBeenCalledWith('ira');
  expect(admin.getSelectedAccountId(store.getState())).toBeNull();

  await act(async () => store.dispatch(admin.selectAccountId('A1')));
  expect(screen.getAllByText('Checking')).toHaveLength(1);
});

test.each<
  [page: string, Page: ComponentType, empty: string, call: string, reply: object, load: () => Thunk<Promise<unknown>>]
>([
  [
    'transfers',
    AccountTransfers,
    'Add Bank',
    'GET /user/v2/banks',
    { success: true, banks: [] },
    () => admin.fetchBanks(),
  ],
  [
    'profiles',
    ProfileList,
    'You have no profiles yet.',
    'GET /user/v2/profiles',
    { success: true, profiles: [] },
    () => admin.fetchProfiles(),
  ],
])('the page of the %s stays during a refresh when its list is empty', async (_, Page, empty, call, reply, load) => {
  answer({ [call]: reply });
  const { store } = await renderPage(<Page />, { reducers: { automaticDeposits } });
  expect(await screen.findByText(empty)).toBeOnTheScreen();
  answer({ [call]: new Promise<never>(() => {}) });
  await act(async () => void logFailure(store.dispatch(load())));
  expect(screen.getByText(empty)).toBeOnTheScreen();
});

test('recurring transfers are refetched on return', async () => {
  const { store, setFocused } = await openTransfers();
  const recurring = [{ recurringTransferId: 'r1', accountId: 'A1', amountType: 'levelfill' }];
  answer({ RecurringTransferUI: { data: { recurringTransfer: { success: true, recurring } } } });
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(getRecurring(store.getState())).toMatchObject(recurring));
});

test('an action that is blocked for an account on hold opens an explanation', async () => {
  const { opened } = await openTransfers([makeAccount(), makeAccount({ accountId: 'A2', permissions: onHold })]);
  await userEvent.setup().press(screen.getByText('Add Bank'));
  expect(await screen.findByText('On hold: LinkBank')).toBeOnTheScreen();
  expect(opened).toEqual([]);
  await userEvent.setup().press(screen.getByText('Activity History'));
  await waitFor(() => expect(opened).toEqual(['ActivityCenter']));
});

test('the row of Levelfills shows whether one is active, and that it loads', async () => {
  featureFlagsCache.flags = new Map([[LEVELFILL, { value: true }]]);
  const { store, setFocused } = await openTransfers();
  await act(async () => store.dispatch(admin.selectAccountId('A1')));
  for (const [nextRun, state] of [
    ['2026-03-17', 'Active'],
    [null, 'Inactive'],
  ]) {
    const recurring = [{ recurringTransferId: 'r1', accountId: 'A1', amountType: 'levelfill', nextRun }];
    answer({ RecurringTransferUI: { data: { recurringTransfer: { success: true, recurring } } } });
    await setFocused(false);
    await setFocused(true);
    expect(await screen.findByText(state!)).toBeOnTheScreen();
  }
  answer({ RecurringTransferUI: new Promise<never>(() => {}) });
  await userEvent.setup().press(screen.getByText('Levelfills'));
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
});
