import { createBackend } from '../backend';
import { runQuery } from '../testing';

const list = '{ id strategyKey displayData { ticker } performanceData { oneDayPerformance } }';

test('all strategies list their holdings, largest first; a security appears under each strategy that holds it', async () => {
  const { user } = await runQuery(
    `{ user { holdingsPrototype { strategyKeyOrder userHoldings ${list} allHoldings ${list} } } }`,
    'max@example.com',
  );
  const { strategyKeyOrder, userHoldings, allHoldings } = user.holdingsPrototype;
  expect(strategyKeyOrder.slice(0, 3)).toEqual(['corestone', 'steadyline', 'uplands']);
  expect(new Set(userHoldings.map(({ strategyKey }: any) => strategyKey))).toEqual(
    new Set(strategyKeyOrder.slice(0, 3)),
  );
  expect(new Set(allHoldings.map(({ id }: any) => id)).size).toBe(allHoldings.length);
  expect(allHoldings.length).toBeGreaterThan(500);
  const shared = allHoldings.filter(({ displayData }: any) => displayData.ticker === 'NWL');
  expect(shared.map(({ strategyKey }: any) => strategyKey)).toEqual(['corestone', 'farwater']);
});

test('a deposit into another strategy adds its holdings to the list at the next close', async () => {
  const backend = createBackend();
  const strategies = async () => {
    const { user } = await runQuery(
      '{ user { holdingsPrototype { userHoldings { strategyKey } } } }',
      'max@example.com',
      backend,
    );
    return user.holdingsPrototype.userHoldings.map(({ strategyKey }: any) => strategyKey);
  };
  const parts = [{ strategy: 'grovehouse', amount: 5000, percent: 1 }];
  backend.world.movements.push({
    id: 'new',
    accountId: 'M1',
    systemIntentId: 'new',
    kind: 'deposit',
    from: 'bank-M1',
    to: 'strategies',
    amount: 5000,
    parts,
    status: 'Pending',
    created: backend.world.now,
    due: backend.world.now + 1,
  });
  expect(await strategies()).not.toContain('grovehouse');
  backend.passDays(1);
  expect(await strategies()).toContain('grovehouse');
});

const screen = async (holdingInfoId: string, accountId: string, email?: string) => {
  const { uiHoldingScreen } = await runQuery(
    `{ uiHoldingScreen(input: { holdingInfoId: "${holdingInfoId}", accountId: "${accountId}" }) {
       sections { __typename ... on UiHoldingScreenStats { performanceStatsMeta { name value } } } } }`,
    email,
  );
  const { sections } = uiHoldingScreen;
  const facts = sections.find(({ performanceStatsMeta }: any) => performanceStatsMeta)?.performanceStatsMeta ?? [];
  return { kinds: sections.map(({ __typename }: any) => __typename), facts: facts.map(({ name }: any) => name) };
};

test('pages of holdings cover every kind of section, and show nothing personal without an account', async () => {
  const ids = ['corestone:NWL', 'grovehouse:GRV', 'coinvault:CNA', 'farwater:F100'];
  const pages = await Promise.all(ids.map((id) => screen(id, 'A1')));
  expect(new Set(pages.flatMap(({ kinds }) => kinds)).size).toBe(10);
  expect(pages[0]!.facts).toContain('Your part');
  const { facts } = await screen('corestone:NWL', '', 'nia@example.com');
  expect(facts).toEqual(pages[0]!.facts.filter((name: string) => name !== 'Your part'));
  await expect(screen('corestone:NWL', 'A1', 'ben@example.com')).rejects.toThrow('We could not find that account.');
});
