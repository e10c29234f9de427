import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { createBackend } from '../../../../service/backend';
import type { Controls } from '../../../../service/controls';
import { admin } from '../../../core/accounts/admin';
import { storedAccounts } from '../../../core/accounts/testing';
import type { NavAction, NavState } from '../../../core/navigation/types';
import { answer } from '../../../core/testing';
import { renderPage } from '../../../sdui/testing/renderPage';
import { closeAccount } from './closeAccount';
import type { CloseAccountScreen } from './closeAccountState';
import { CloseConfirm } from './Confirm';
import { CloseAccount } from './IRAReason';
import { CloseSelect } from './Select';
import { CloseStart } from './Start';

/** Renders a page of the flow for an account, and records the pages that follow. */
const setUp = async (
  Page: ComponentType,
  routeName: CloseAccountScreen,
  selectedAccountId: string,
  signedInAs = 'lena@example.com',
) => {
  const backend = createBackend();
  const calls = answer({ [`POST /account/${selectedAccountId}/liquidate/undefined`]: { success: true } });
  const initialState = { ...admin.defaultState, ...storedAccounts(backend, signedInAs) };
  const chosen = { ...closeAccount.defaultState, selectedAccountId };
  const openedPages: string[] = [];
  const at: NavState = { key: 'root', index: 0, routes: [{ key: 'home', routeName }] };
  const render = (control: (controls: typeof backend.controls) => void = () => {}) => {
    control(backend.controls);
    return renderPage(<Page />, {
      backend,
      signedInAs,
      reducers: {
        nav: (state: NavState = at, action) => {
          const { type, ...move } = action as NavAction;
          if (type.startsWith('Navigation/') && 'routeName' in move) openedPages.push(String(move.routeName));
          return state;
        },
        admin: (state = initialState, action) => admin.reducer(state, action),
        closeAccount: (state = chosen, action) => closeAccount.reducer(state, action),
      },
    });
  };
  const requests = () => calls.filter(({ call }) => call.includes('/liquidate/'));
  return { render, openedPages, requests };
};

test('an account is closed without further steps only while the service reports it as empty', async () => {
  const { render, openedPages, requests } = await setUp(CloseStart, 'close/start', 'L3');
  const { unmount } = await render((controls) => controls.setFault('Accounts', { html: 503 }));
  const press = async () => {
    const button = await screen.findByRole('button', { name: 'Close Account' });
    await waitFor(() => expect(button).toBeEnabled());
    await userEvent.press(button);
  };
  await press();
  expect([openedPages, requests()]).toEqual([['close/ira-reason'], []]);
  await unmount();

  await render((controls) => controls.release());
  await press();
  await waitFor(() => expect(openedPages).toEqual(['close/ira-reason', 'close/success']));
  expect(requests()).toHaveLength(1);
});

test('only an empty account can be closed without a bank', async () => {
  const withMoney = await setUp(CloseConfirm, 'close/confirm', 'L1');
  const { unmount } = await withMoney.render();
  await waitFor(() => expect(withMoney.openedPages).toEqual(['close/select']));
  await unmount();

  const empty = await setUp(CloseConfirm, 'close/confirm', 'L3');
  let controls: Controls;
  await empty.render((given) => {
    controls = given;
    given.setFault('Accounts', { hold: true });
  });
  // The service has not answered yet.
  await userEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(empty.requests()).toEqual([]);
  controls!.release();
  await screen.findByText(/^Since no investments have been made/);
  await userEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(empty.openedPages).toEqual(['close/success']));
  expect([withMoney.requests(), empty.requests()]).toEqual([[], [expect.anything()]]);
});

test('the bank selection offers the banks of the closed account', async () => {
  const { render } = await setUp(CloseSelect, 'close/select', 'V2', 'vera@example.com');
  const { store } = await render();
  await userEvent.press(screen.getByText(/^Riverside/));
  expect(store.getState().closeAccount.selectedBank?.id).toBe('bank-V2');
});

test('the reasons for closing an IRA leave out the one that keeps its money in the account', async () => {
  const { render } = await setUp(CloseAccount, 'close/ira-reason', 'L2');
  await render();
  expect(await screen.findByText('Removal of excess contribution')).toBeOnTheScreen();
  expect(screen.queryByText('Other/Withdraw to Cash')).toBeNull();
});
