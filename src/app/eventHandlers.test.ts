import { waitFor } from '@testing-library/react-native';

import { admin } from '../core/accounts/admin';
import { graphQLClient } from '../core/graphql/client';
import { startSession } from '../core/session';
import { eventBus } from '../core/store/eventBus';
import { logFailure } from '../core/store/logFailure';
import { answer, makeAccount, makeUser } from '../core/testing';
import { user } from '../core/user/user';
import { BlendedHomePerformanceDocument } from '../graphql/generated/typed/graphql';
import { rootStore } from './store';

jest.mock('../core/analytics/facade');
jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');

const { dispatch } = rootStore;
const performance = {
  data: { user: { __typename: 'User', id: 'u1', accounts: [], userCapital: null } },
};

test.each([
  ['user/load', eventBus.trigger('user/load')],
  ['transfer/created', eventBus.trigger('transfer/created')],
  ['account/created', eventBus.trigger('account/created', 'A1')],
])('%s brings new balances, though the cache holds some', async (_, event) => {
  dispatch(user.setState('user', makeUser()));
  answer({ BlendedHomePerformance: performance });
  const shown = graphQLClient.watchQuery({ query: BlendedHomePerformanceDocument }).subscribe(() => {});
  await graphQLClient.query({ query: BlendedHomePerformanceDocument });

  const calls = answer({
    BlendedHomePerformance: performance,
    'GET /account/A1': { success: true, account: makeAccount({ accountId: 'A1' }) },
  });
  void logFailure(dispatch(event));
  await waitFor(() => expect(calls.map(({ call }) => call)).toContain('BlendedHomePerformance'));
  shown.unsubscribe();
});

test('a new account is known although its own record could not be loaded', async () => {
  dispatch(user.setState('user', makeUser()));
  const opened = makeAccount({ accountId: 'N1' });
  answer({ 'GET /user/v2/accounts': { success: true, accounts: [opened] } });
  await logFailure(dispatch(eventBus.trigger('account/created', 'N1')));
  expect(admin.getAccounts(rootStore.getState())).toEqual([opened]);
  expect(rootStore.getState().accounts.generalAccountSwitcherId).toBe('N1');
  expect(admin.getSelectedAccountId(rootStore.getState())).toBe('N1');
  // What would follow later is nobody's business any more.
  startSession();
});
