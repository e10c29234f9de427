/*
 * Checks the two halves of the account selector: the text worked out for an option's value, and
 * the path of a press from the button through the drawer to the option's own action. The first
 * half calls the function directly, the second renders the whole widget with a test client.
 */
import { ApolloProvider } from '@apollo/client/react';
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import type { AccountOption } from '../../../core/accounts/records';
import { createTestClient } from '../../../core/graphql/testing';
import { render } from '../../testing/render';
import { AccountSelector } from './AccountSelector';
import { getDisplayAcountValue } from './displayValue';

const worth = (accountId: string, total?: number) => ({ accountId, accountCapital: { total } });
const all = { accountId: '', accountType: 'total' } as const;

// Zero is a known value and is shown as such. A missing total, an option without an account or an
// answer that hasn't arrived gives the placeholder, and one unknown account is enough to make the
// sum unknown.
test.each([
  [[worth('a', 1000.5), worth('b', 2000.25)], all, '$3,000.75'],
  [[worth('a', 1000.5), worth('b', 2000.25)], { accountId: 'a' }, '$1,000.50'],
  [[worth('a', 0)], { accountId: 'a' }, '$0.00'],
  [[worth('a', 1000.5)], { accountId: 'new' }, '$---.--'],
  [[worth('a', 1000.5), worth('b')], all, '$---.--'],
  [[{ accountId: 'a', accountCapital: null }], { accountId: 'a' }, '$---.--'],
  [undefined, all, '$---.--'],
])('the value of accounts %j for %j is %s', (accounts, option, value) => {
  expect(getDisplayAcountValue(accounts, option)).toBe(value);
});

test('an investor can choose another account, but not an unavailable one', async () => {
  const user = userEvent.setup();
  const calls: string[] = [];
  // The list never reads the permissions, so an empty object will do.
  const permissions = {} as AccountOption['permissions'];
  const option = (accountId: string, title: string, more: Partial<AccountOption> = {}): AccountOption => ({
    accountId,
    title,
    permissions,
    accountNotOpened: false,
    // Each option records its id, the disabled one too, so a press that wrongly got through would
    // show up in `calls`.
    onPress: () => calls.push(accountId),
    ...more,
  });
  const options = [
    option('', 'All Accounts', { accountType: 'total' }),
    option('ira', 'Roth IRA', { disabled: true }),
    option('new', 'New account', { accountNotOpenedSubtitle: 'Open a Roth IRA' }),
  ];
  await render(
    <ApolloProvider client={createTestClient()}>
      <AccountSelector options={options} selectedAccountId="" />
    </ApolloProvider>,
  );
  // An empty selected id counts as no selection, so the button says "Accounts" although an option
  // with that id exists.
  await user.press(screen.getByRole('button', { name: 'Accounts' }));
  // Waits for the query to answer. The pattern demands digits, so the placeholder `$---.--`
  // doesn't match.
  expect(await screen.findByText(/^\$[\d,]+\.\d\d$/)).toBeOnTheScreen();

  await user.press(screen.getByText('Crypto not supported'));
  // The drawer has to stay open after a press on the disabled row.
  expect(screen.getByText('Select which account to view')).toBeOnTheScreen();
  await user.press(screen.getByText('Open a Roth IRA'));
  // The drawer may take a while to leave the screen, so its title is awaited rather than checked
  // at once.
  await waitFor(() => expect(screen.queryByText('Select which account to view')).toBeNull());
  expect(calls).toEqual(['new']);
});
