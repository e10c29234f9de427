/*
 * Shows the account selector and its list with sample accounts, without a server. A local Apollo
 * link answers each query with the same two accounts, from which the widgets work out the values
 * beside the options.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { of } from 'rxjs';

import type { AccountOption } from '../../../core/accounts/records';
import { AccountList, AccountSelector } from './AccountSelector';

const accounts = [
  { accountId: 'a', accountCapital: { total: 52_310.42 } },
  { accountId: 'b', accountCapital: { total: 8_200 } },
];

/**
 * With `no-cache` the answer reaches the widgets as it is, without being written to the cache and
 * read back, so the sample records can do without `__typename`.
 */
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(() => of({ data: { user: { accounts } } })),
  defaultOptions: { watchQuery: { fetchPolicy: 'no-cache' } },
});

const option = (accountId: string, title: string, more?: Partial<AccountOption>) =>
  ({ accountId, title, accountNotOpened: false, ...more }) as AccountOption;

/**
 * Covers the different kinds of row: the total of both accounts ($60,510.42), single accounts, a
 * disabled one, and one that shows its subtitle instead of a value.
 */
const options = [
  option('', 'All Accounts', { accountType: 'total' }),
  option('a', 'Individual'),
  option('b', 'Trad. IRA'),
  option('c', 'SEP IRA', { disabled: true }),
  option('new', 'Roth IRA', { accountNotOpenedSubtitle: 'Open a Roth IRA' }),
];

const Selector = () => (
  <ApolloProvider client={client}>
    <AccountSelector options={options} selectedAccountId="a" />
  </ApolloProvider>
);

const Accounts = () => (
  <ApolloProvider client={client}>
    <AccountList options={options} />
  </ApolloProvider>
);

export const examples = { Selector, Accounts };
