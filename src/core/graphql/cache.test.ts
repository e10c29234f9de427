import { parse } from 'graphql';

import { createCache } from './cache';

test('an account loaded in a list answers the query for that account', () => {
  const cache = createCache();
  const account = { __typename: 'CoreAccount', id: '1', displayName: 'Joint' };
  cache.writeQuery({ query: parse('{ accounts { id displayName } }'), data: { accounts: [account] } });
  const query = parse('query ($id: String!) { account(accountId: $id) { id displayName } }');
  expect(cache.readQuery({ query, variables: { id: '1' } })).toEqual({ account });
  expect(cache.readQuery({ query, variables: { id: '2' } })).toBeNull();
});

test('queries that read different fields of an object without an id share it', () => {
  const cache = createCache();
  const write = (field: string) =>
    cache.writeQuery({
      query: parse(`{ documents { ${field} } }`),
      data: { documents: { __typename: 'UserDocuments', [field]: [] } },
    });
  write('statements');
  write('taxDocuments');
  expect(cache.readQuery({ query: parse('{ documents { statements taxDocuments } }') })).not.toBeNull();
});

test('list items without an id are shared while they are the same items', () => {
  const cache = createCache();
  const write = (strategyKey: string, field: string) =>
    cache.writeQuery({
      query: parse(`{ fundingMinimumInvestments { strategyKey minimumInvestments { ${field} } } }`),
      data: {
        fundingMinimumInvestments: [
          {
            __typename: 'FundingMinimumInvestment',
            strategyKey,
            minimumInvestments: { __typename: 'MinimumInvestments', [field]: 100 },
          },
        ],
      },
    });
  const both = { query: parse('{ fundingMinimumInvestments { minimumInvestments { ira individual } } }') };
  write('flagship', 'ira');
  write('flagship', 'individual');
  expect(cache.readQuery(both)).not.toBeNull();
  write('treasuries', 'ira');
  expect(cache.readQuery(both)).toBeNull();
});
