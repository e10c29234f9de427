import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { createBackend } from '../../../../service/backend';
import type { Fault } from '../../../../service/controls';
import { showAlert } from '../../../platform/alert';
import { renderPage } from '../../../sdui/testing/renderPage';
import { WithdrawalChooseAccount } from './ChooseAccount';
import { WithdrawalConfirm } from './Confirm';
import { changeFlow, reducer, type WithdrawPayload } from './flowState';
import { WithdrawContextProvider } from './WithdrawContextProvider';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const draw = async (
  page: ReactElement,
  payload: Partial<WithdrawPayload>,
  { email = 'ada@example.com', start = {} } = {},
) => {
  const backend = createBackend();
  const before = backend.world.movements.length;
  const flow = { route: 'home', payload: { isFullLiquidation: false, ...payload }, forceDestinationScreen: false };
  const drawn = await renderPage(<WithdrawContextProvider>{page}</WithdrawContextProvider>, {
    backend,
    signedInAs: email,
    params: { state: start },
    reducers: { withdrawFlow: (state = { flow }, action) => reducer(state, action) },
  });
  return {
    ...drawn,
    backend,
    flow: () => drawn.store.getState().withdrawFlow.flow!,
    moved: () => backend.world.movements.slice(before).map(({ id, from, to, amount }) => ({ id, from, to, amount })),
  };
};

const toCash: Partial<WithdrawPayload> = {
  accountId: 'A1',
  strategyKey: 'corestone',
  reason: { id: 'other', title: 'Other' },
  amount: 1000,
  destination: { type: 'cash' },
};

const lost: Fault = { carriedOut: true, html: 502 };

test.each<[string, Fault | undefined]>([
  ['', undefined],
  [' also when its answer is lost', lost],
])('what is shown is withdrawn once, however often it is pressed%s', async (_, fault) => {
  const { backend, moved, flow, opened } = await draw(<WithdrawalConfirm />, {
    ...toCash,
    amount: 20_000,
    isFullLiquidation: true,
  });
  expect(await screen.findByText('$25,598.73')).toBeOnTheScreen();
  if (fault) backend.controls.setFault('withdraw', fault);
  const confirm = screen.getByText('Confirm');
  await fireEvent.press(confirm);
  await fireEvent.press(confirm);
  await waitFor(() => expect(flow().confirmation).toBeDefined(), { timeout: 8000 });
  await fireEvent.press(confirm);
  const [movement, ...others] = moved();
  expect([movement, others]).toMatchObject([{ from: 'corestone', to: 'cash', amount: 25_598.73 }, []]);
  expect(flow().confirmation?.summary).toEqual({ id: movement!.id, accountId: 'A1' });
  expect(backend.controls.callsOf('withdraw')).toMatchObject([{ input: { amount: 25_598.73, type: 'liquidation' } }]);
  expect(opened).toContain('WithdrawSummary');
  expect(showAlert).not.toHaveBeenCalled();
});

test('while it is on its way the confirmation shows what was sent, whatever is chosen meanwhile', async () => {
  const { backend, store, flow } = await draw(<WithdrawalConfirm />, toCash);
  await screen.findByText('$1,000.00');
  const choose = (amount: number) =>
    act(async () =>
      store.dispatch(changeFlow({ route: 'home', start: {} }, ({ payload }) => ({ payload: { ...payload, amount } }))),
    );
  backend.controls.setFault('withdraw', { hold: true });
  await userEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(backend.controls.callsOf('withdraw')).toHaveLength(1));
  await choose(2000);
  expect(screen.getByText('$1,000.00')).toBeOnTheScreen();
  backend.controls.release();
  await waitFor(() => expect(flow().confirmation).toBeDefined());
});

test('a refusal is told in the service’s words, and can be tried again', async () => {
  const { backend, moved, flow } = await draw(<WithdrawalConfirm />, toCash);
  await screen.findByText('$1,000.00');
  backend.controls.setFault('withdraw', { errors: [{ message: 'Not today', code: 'REFUSED' }], times: 1 });
  await userEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Withdrawal Error', 'Not today'));
  await userEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(flow().confirmation).toBeDefined());
  expect(moved()).toHaveLength(1);
});

test('without the rows nothing can be confirmed', async () => {
  const backend = createBackend();
  backend.controls.setFault('AccountWithStrategies', { html: 502 });
  const flow = { route: 'home', payload: { isFullLiquidation: false, ...toCash }, forceDestinationScreen: false };
  await renderPage(
    <WithdrawContextProvider>
      <WithdrawalConfirm />
    </WithdrawContextProvider>,
    { backend, signedInAs: 'ada@example.com', reducers: { withdrawFlow: () => ({ flow }) } },
  );
  await screen.findByText('Something went wrong');
  await userEvent.press(screen.getByText('Confirm'));
  expect(backend.controls.callsOf('withdraw')).toEqual([]);
});

test('money to an IRA’s own cash is no distribution', async () => {
  const reason = { id: 'normal', code: 'NORMAL', title: 'Normal Distribution' } as const;
  const ira = { ...toCash, accountId: 'R2', strategyKey: 'velor-passive', reason };
  const { backend, moved } = await draw(<WithdrawalConfirm />, ira, { email: 'ruth@example.com' });
  await screen.findByText('$1,000.00');
  await userEvent.press(screen.getByText('Confirm'));
  await waitFor(() => expect(moved()).toHaveLength(1));
  expect(backend.controls.callsOf('withdraw')[0]!.input).not.toHaveProperty('distributionCode');
});

test('the second bank is named where it is chosen', async () => {
  const destination = { type: 'external', sourceId: 'bank-R1-second' } as const;
  await draw(<WithdrawalConfirm />, { ...toCash, accountId: 'R1', destination }, { email: 'ruth@example.com' });
  expect(await screen.findByText(/^First Cooperative/)).toBeOnTheScreen();
  expect(screen.queryByText(/Maple/)).toBeNull();
});

test('cash of another account goes to that account’s bank', async () => {
  const start = { strategyKey: 'cash' };
  const chosen = {
    ...toCash,
    ...start,
    accountId: 'R1',
    destination: { type: 'external', sourceId: 'bank-R1' } as const,
  };
  const { flow } = await draw(<WithdrawalChooseAccount />, chosen, { email: 'ruth@example.com', start });
  await userEvent.press(await screen.findByText('Traditional IRA'));
  await waitFor(() =>
    expect(flow().payload).toEqual({
      accountId: 'R2',
      strategyKey: 'cash',
      isFullLiquidation: false,
      destination: { type: 'external', sourceId: 'bank-R2' },
    }),
  );
});
