import { createBackend } from '../backend';
import { findAccount } from './accounts';
import { assetTypeOfKey } from './catalogue';
import { deposit, relevantMinimum } from './orders';
import { recommend } from './recommendation';

const open = (accountId: string, email = 'ada@example.com') => {
  const backend = createBackend();
  const { world } = backend;
  return { world, investor: backend.findInvestor(email)!, account: findAccount(world, accountId)! };
};

test.each([
  ['A1', 12_000, []],
  ['A1', 1234.57, ['Cryptocurrencies']],
  ['A1', 777.77, ['Cash', 'RealEstate']],
  ['A3', 1000, []],
  ['A3', 100, []],
  ['A2', 3333.33, ['Cash']],
])('the recommended split for %s of %d without %j can be deposited', (accountId, amount, without) => {
  const { world, investor, account } = open(accountId);
  const parts = recommend(world, account, amount, without);
  const types = parts.map(({ strategyKey }) => assetTypeOfKey(strategyKey));
  expect(types).toContain('Stocks');
  for (const type of [...without, ...(accountId === 'A2' ? ['Cryptocurrencies'] : [])])
    expect(types).not.toContain(type);
  for (const { strategyKey, value } of parts) {
    expect(value).toBeGreaterThanOrEqual(relevantMinimum(world, account, strategyKey));
  }
  const order = parts.map(({ strategyKey, value }) => ({ strategy: strategyKey, amount: value, percent: 0 }));
  // `deposit` refuses fractions of a cent and parts that don't add up.
  expect(deposit(world, investor, account, { source: `bank-${accountId}`, amount, parts: order })).toMatchObject({
    amount,
    status: 'Pending',
  });
});

test('parts of a cent and crypto in a retirement account are refused', () => {
  const { world, investor, account } = open('A2');
  const order = (parts: [string, number][]) => () =>
    deposit(world, investor, account, {
      source: 'bank-A2',
      amount: 300,
      parts: parts.map(([strategy, amount]) => ({ strategy, amount, percent: 0 })),
    });
  expect(
    order([
      ['corestone', 150.004],
      ['uplands', 149.996],
    ]),
  ).toThrow('valid amount');
  expect(order([['coinvault', 300]])).toThrow('cannot hold crypto');
});
