import { createBackend } from '../../../service/backend';
import { cancel, deposit } from '../../../service/world/orders';
import { startMovement } from '../../../service/world/settlement';
import { tieOwnClient } from '../graphql/testing';
import { fetchKnownRows, findNewMovement } from './activity';
import { makeOrder } from './testing';

jest.mock('../../platform/secureStorage');

test('the one new movement of an amount is found, also into Yieldbox; of two nobody can tell', async () => {
  const email = 'ada+history@example.com';
  const backend = createBackend();
  await tieOwnClient({ backend, signedInAs: email });
  const account = backend.world.accounts.find(({ accountId }) => accountId === 'AH3')!;
  const comeIn = (strategy: string, amount: number) =>
    deposit(backend.world, backend.findInvestor(email)!, account, {
      source: 'bank-AH3',
      amount,
      parts: [{ strategy, amount, percent: 1 }],
    });
  const known = await fetchKnownRows('AH3');
  const find = () => findNewMovement(makeOrder({ kind: 'deposit', accountId: 'AH3', knownRows: known, amount: 500 }));

  comeIn('steadyline', 500.5);
  // What was called off, or went the other way.
  cancel(backend.world, comeIn('steadyline', 500));
  startMovement(backend.world, {
    accountId: 'AH3',
    kind: 'withdrawal',
    from: 'steadyline',
    to: 'cash',
    amount: 500,
    parts: [{ strategy: 'steadyline', amount: 500, percent: 1 }],
  });
  expect(await find()).toBeNull();
  const { systemIntentId } = comeIn('cash', 500);
  expect(await find()).toEqual({ movementId: systemIntentId, systemIntentId });
  comeIn('steadyline', 500);
  await expect(find()).rejects.toThrow('not clear');
});
