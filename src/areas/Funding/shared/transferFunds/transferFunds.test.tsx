import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

import { createBackend } from '../../../../../service/backend';
import { admin } from '../../../../core/accounts/admin';
import { VelorText } from '../../../../design/foundations/text/Text';
import { getGlobalDrawers } from '../../../../sdui/globalDrawer/registry';
import { resetRecurringTransfers } from '../../../Banks/shared/automaticDeposits';
import { renderInFlow } from '../testing';
import { RecurringTransfersOption } from './RecurringTransfersOption';
import { TransferFundsBody } from './TransferFundsBody';

const transfer = (accountId: string, recurringTransferId: string, amountType = 'dollars') => ({
  accountId,
  recurringTransferId,
  amountType,
});

const openRecurring = async (signedInAs: string, recurring: ReturnType<typeof transfer>[]) => {
  const onAfterPress = jest.fn();
  const rendered = await renderInFlow(
    <RecurringTransfersOption onAfterPress={onAfterPress} />,
    {},
    { signedInAs, recurring },
  );
  await userEvent.press(screen.getByRole('button', { name: /^Recurring Transfer/ }));
  return { ...rendered, onAfterPress };
};

test('without a recurring transfer a new weekly one is started; a Levelfill doesn’t count', async () => {
  const { funding, onAfterPress } = await openRecurring('ben@example.com', [transfer('B1', 'fill', 'levelfill')]);
  await waitFor(() =>
    expect(funding()).toMatchObject({
      accountId: 'B1',
      isRecurring: true,
      recurring: { style: 'interval', intervalCount: 1, dayOfWeek: 'Monday' },
      flow: { forceRecurring: true },
    }),
  );
  expect(onAfterPress).toHaveBeenCalledTimes(1);
});

test('no recurring transfer is started until the existing ones are loaded', async () => {
  const backend = createBackend();
  backend.controls.setFault('RecurringTransferUI', { html: 502 });
  const { opened, store, funding } = await renderInFlow(<RecurringTransfersOption />, {}, { backend });
  await act(async () => store.dispatch(resetRecurringTransfers()));
  await userEvent.press(screen.getByRole('button', { name: /^Recurring Transfer/ }));
  await waitFor(() => expect(opened).toEqual(['AutomaticDeposits']));
  expect(funding().isRecurring).toBeUndefined();
});

test('a drawer asks for the account if only some accounts have one', async () => {
  const { funding, onAfterPress } = await openRecurring('ivy@example.com', [
    transfer('I1', 'weekly'),
    transfer('I1', 'fill', 'levelfill'),
  ]);
  expect(onAfterPress).not.toHaveBeenCalled();
  const row = await screen.findByRole('button', { name: /^Individual/ });
  expect(within(row).getByText('View Recurring Transfer')).toBeOnTheScreen();
  expect(within(row).getByText('2')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: /^Traditional IRA/ }));
  await waitFor(() => expect(funding()).toMatchObject({ accountId: 'I3', isRecurring: true }));
  expect(onAfterPress).toHaveBeenCalledTimes(1);
});

test('a drawer explains why no deposit can be started if no account allows one', async () => {
  const Drawer = ({ blockedActionType }: { blockedActionType: string }) => (
    <VelorText.BodyOne>{`On hold: ${blockedActionType}`}</VelorText.BodyOne>
  );
  getGlobalDrawers.fill(() => ({ verifyAccount: async () => Drawer }));
  const backend = createBackend();
  const investor = backend.findInvestor('ada@example.com')!;
  const openTab = async (accountId?: string) => {
    investor.restrictions = [{ accountId, type: 'locked', reason: 'review' }];
    return renderInFlow(<TransferFundsBody transferFundsOptions={[0, 1, 2, 4]} />, {}, { backend });
  };
  for (const row of [/^Invest/, /^Deposit/, /^Roll Over/, /^Recurring Transfer/]) {
    const { unmount } = await openTab();
    await userEvent.press(screen.getByRole('button', { name: row }));
    expect(await screen.findByText('On hold: Deposit')).toBeOnTheScreen();
    await unmount();
  }

  const other = await openTab('A1');
  await userEvent.press(screen.getByRole('button', { name: /^Invest/ }));
  await waitFor(() => expect(other.funding().flowType).toBe('default-funding-flow'));
});

test('withdrawals are offered if any account allows them', async () => {
  const { store } = await renderInFlow(<TransferFundsBody transferFundsOptions={[0, 3]} />);
  const allow = (allowed: string[]) => {
    const accounts = admin.accountsSelector(store.getState()).map((account) => ({
      ...account,
      permissions: { ...account.permissions, canWithdraw: allowed.includes(account.accountId) },
    }));
    return act(async () => store.dispatch(admin.setState('accounts', accounts)));
  };
  await allow(['A3']);
  expect(screen.getByText('Withdraw')).toBeOnTheScreen();
  await allow([]);
  expect(screen.queryByText('Withdraw')).toBeNull();
});
