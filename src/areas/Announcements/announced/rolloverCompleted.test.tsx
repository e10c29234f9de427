import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';

import { createBackend } from '../../../../service/backend';
import { admin } from '../../../core/accounts/admin';
import { contentUrl } from '../../../core/config/config';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { logFailure } from '../../../core/store/logFailure';
import { answer, makeAccount } from '../../../core/testing';
import { UserRolloverDocument } from '../../../graphql/generated/operations';
import { renderPage } from '../../../sdui/testing/renderPage';
import { openFundingFlow } from '../../Funding/shared/startFundingFlow';
import { RolloverCompleteAnnouncementDrawer } from './RolloverCompleted';

jest.mock('../../Funding/shared/startFundingFlow', () => ({ openFundingFlow: jest.fn(() => ({ type: 'flow' })) }));

const ira = (cash: number) => makeAccount({ accountId: 'A2', accountType: 'ira_traditional', isIra: true, cash });

const findRollover = ({ world }: ReturnType<typeof createBackend>) =>
  world.rollovers.find(({ accountId }) => accountId === 'A2')!.id;

test('the account is switched once the drawer is visible, not before', async () => {
  const backend = createBackend();
  const userRolloverId = findRollover(backend);
  let sendAccounts!: (reply: object) => void;
  const calls = answer({ 'GET /user/v2/accounts': new Promise((resolve) => (sendAccounts = resolve)) });
  const onDismiss = jest.fn();
  const drawer = (show: boolean) => (
    <RolloverCompleteAnnouncementDrawer show={show} onDismiss={onDismiss} userRolloverId={userRolloverId} />
  );
  const { store, setShown } = await renderShown(drawer, backend);
  await act(async () => void store.dispatch(admin.setState('accounts', [ira(12)])));
  expect(generalAccountIdSelector(store.getState())).not.toBe('A2');

  await setShown(true);
  expect(screen.queryByText('View Recommended Allocation')).toBeNull();
  await act(async () => sendAccounts({ success: true, accounts: [ira(4812.5)] }));
  expect(await screen.findByText(/^\$4,812/)).toBeOnTheScreen();
  expect(JSON.stringify(screen.toJSON())).toContain(`"${contentUrl}/ui/confetti-light.png"`);
  await waitFor(() => expect(generalAccountIdSelector(store.getState())).toBe('A2'));
  await setShown(false);
  await setShown(true);
  expect(calls.filter(({ call }) => call === 'GET /account/A2')).toHaveLength(1);

  await userEvent.press(await screen.findByText('View Recommended Allocation'));
  expect(openFundingFlow).toHaveBeenCalledWith(
    'rollover-investing-flow',
    expect.objectContaining({ accountId: 'A2', amount: 4812.5, rollover: { userRolloverId } }),
  );
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an announcement ends if its money was invested in another way, but only after fresh data', async () => {
  const backend = createBackend();
  const userRolloverId = findRollover(backend);
  const onDismiss = jest.fn();
  backend.controls.setFault('userRollover', { hold: true });
  answer({ 'GET /user/v2/accounts': { success: true, accounts: [ira(0)] } });
  const drawer = <RolloverCompleteAnnouncementDrawer show onDismiss={onDismiss} userRolloverId={userRolloverId} />;
  const { store, client } = await renderPage(drawer, { backend });
  const fetchAccounts = () => act(async () => logFailure(store.dispatch(admin.fetchAccounts())));
  await waitFor(() => expect(admin.getState('areAccountsKnown', store.getState())).toBe(true));
  expect(onDismiss).not.toHaveBeenCalled();

  answer({ 'GET /user/v2/accounts': new TypeError('Network request failed') });
  await fetchAccounts();
  await act(async () => backend.controls.release());
  const rollover = { query: UserRolloverDocument, variables: { userRolloverId } };
  await waitFor(() => expect(client.readQuery(rollover)).not.toBeNull());
  expect(onDismiss).not.toHaveBeenCalled();

  answer({ 'GET /user/v2/accounts': { success: true, accounts: [ira(0)] } });
  await fetchAccounts();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

/** Renders a drawer that is hidden at first. */
const renderShown = async (draw: (show: boolean) => ReactElement, backend: ReturnType<typeof createBackend>) => {
  let setShow!: (show: boolean) => void;
  const Page = () => {
    const [show, set] = useState(false);
    setShow = set;
    return draw(show);
  };
  const page = await renderPage(<Page />, { backend });
  return { ...page, setShown: (show: boolean) => act(async () => setShow(show)) };
};
