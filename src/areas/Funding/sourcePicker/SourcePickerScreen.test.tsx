import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { admin } from '../../../core/accounts/admin';
import { gotoAddBank } from '../../../core/ports';
import type { Thunk } from '../../../core/store/types';
import { answer } from '../../../core/testing';
import type { FundingV3State } from '../shared/fundingState';
import { renderInFlow } from '../shared/testing';
import { QuickSourceSwitcherScreen, SourcePickerScreen } from './SourcePickerScreen';

const renderPicker = (state: FundingV3State) =>
  renderInFlow(
    <SourcePickerScreen />,
    { flowType: 'default-funding-flow', investingPreference: 'diy_preference', accountId: 'I2', ...state },
    { signedInAs: 'ivy@example.com' },
  );

test.each<[string, FundingV3State, RegExp]>([
  ['too little', { amount: 99_999 }, /Insufficient Cash/],
  ['not for recurring deposits', { isRecurring: true }, /Cannot be selected for recurring investments/],
])('cash that can’t pay is shown, but can’t be selected: %s', async (_, state, reason) => {
  const { funding } = await renderPicker({ ...state, sourceType: 'external', sourceId: 'bank-I2' });
  await userEvent.press(screen.getByText(reason));
  expect(funding().sourceType).toBe('external');
});

test('the choice is stored before the next page opens', async () => {
  const { funding, opened } = await renderPicker({
    sourceType: 'external',
    sourceId: 'bank-I2',
    ira: { fundingType: 'new' },
  });
  await userEvent.press(screen.getByText(/^Velor Cash/));
  expect(funding()).toMatchObject({ sourceType: 'cash', sourceId: undefined, ira: { fundingType: 'cash' } });
  await waitFor(() => expect(opened).toHaveLength(1));
});

test('banks that failed to load are fetched again, and "Add Bank Account" doesn’t show until then', async () => {
  const { store, setFocused } = await renderPicker({ isRecurring: true });
  const banks = admin.getBanks(store.getState());
  answer({ 'GET /user/v2/banks': Response.json({ message: 'Bad gateway' }, { status: 502 }) });
  await act(async () => {
    store.dispatch(admin.setState('banks', admin.defaultState.banks));
    await store.dispatch(admin.fetchBanks());
  });
  expect(screen.queryByText('Add Bank Account')).toBeNull();
  answer({ 'GET /user/v2/banks': { success: true, banks } });
  await setFocused(false);
  await setFocused(true);
  expect(await screen.findByText(banks.find(({ accountId }) => accountId === 'I2')!.title!)).toBeOnTheScreen();
});

test('a bank chosen or linked here pays, never one of another account', async () => {
  gotoAddBank.fill((accountId, exitAction): Thunk<unknown> => (dispatch, getState) => {
    const bank = { id: 'new-bank', accountId: accountId!, needsVerification: false };
    dispatch(admin.setState('banks', [...admin.getBanks(getState()), bank]));
    return dispatch(exitAction!);
  });
  const { funding } = await renderInFlow(
    <QuickSourceSwitcherScreen />,
    { accountId: 'V2', sourceType: 'cash' },
    { signedInAs: 'vera@example.com' },
  );
  // This bank is linked to another account as well.
  await userEvent.press(screen.getByText(/^Riverside/));
  expect(funding()).toMatchObject({ sourceType: 'external', sourceId: 'bank-V2' });
  await userEvent.press(screen.getByText('Add Bank Account'));
  expect(funding()).toMatchObject({ sourceType: 'external', sourceId: 'new-bank' });
});
