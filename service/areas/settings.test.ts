import { runQuery, call, type RunningService, startService } from '../testing';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const STATEMENTS = '{ documents { statements { statements { accountId title url } } } }';

const statementsOf = async (email: string) => {
  const { documents } = await runQuery(STATEMENTS, email, service.backend);
  return documents.statements.statements as { accountId: string; title: string; url: string }[];
};

test('each month’s close adds a statement, which opens only at its own address', async () => {
  const [latest] = await statementsOf('lena@example.com');
  expect(latest?.title).toBe('February 2026');
  service.passDays(12);
  expect((await statementsOf('lena@example.com'))[0]?.title).toBe('February 2026');
  service.passDays(1);
  expect((await statementsOf('lena@example.com'))[0]?.title).toBe('March 2026');

  const open = (url: string) => fetch(service.url + url);
  const pdf = await (await open(latest!.url)).text();
  expect(pdf).toContain('February 2026');
  expect(pdf).toContain('Value at the end');
  const [ofBen] = await statementsOf('ben@example.com');
  const guessed = latest!.url.replace(/[^/]+$/, ofBen!.url.split('/').at(-1)!);
  expect((await open(guessed)).headers.get('content-type')).not.toBe('application/pdf');
});

test('the figures of a statement add up', async () => {
  const own = (await statementsOf('lena@example.com')).find(({ title }) => title === 'February 2025');
  const pdf = await (await fetch(service.url + own!.url)).text();
  const amounts = [...pdf.matchAll(/\((-?\$[\d,.]+)\)/g)].map(([, text]) => Number(text!.replaceAll(/[$,]/g, '')));
  const [start = 0, paidIn = 0, gains = 0, end = 0, ...strategies] = amounts;
  expect(paidIn).toBeGreaterThan(0);
  expect(start + paidIn + gains).toBeCloseTo(end, 2);
  expect(strategies.reduce((sum, amount) => sum + amount, 0)).toBeCloseTo(end, 2);
});

test('the app opens on the chosen account, or by default on the one used last', async () => {
  const asAda = { signedInAs: 'ada@example.com' };
  const opened = async () => (await call(service, '/user/default-account', asAda)).account.accountId;
  const choose = (accountId: string, strategy: string) =>
    call(service, '/user/default-account', { ...asAda, body: { accountId, strategy } });
  await call(service, '/account/A3', asAda);
  expect(await opened()).toBe('A3');
  expect((await choose('A2', 'choice')).success).toBe(true);
  expect(await opened()).toBe('A2');
  expect((await choose('', 'last')).defaultAccount).toEqual({ accountId: '', strategy: 'last' });
  expect(await opened()).toBe('A3');
  expect((await choose('B1', 'choice')).success).toBe(false);
});

const taxForm = async (account: string, form: string) => {
  const { documents } = await runQuery(
    '{ documents { taxDocuments { taxDocuments { accountId title url } } } }',
    undefined,
    service.backend,
  );
  const all: Record<string, string>[] = documents.taxDocuments.taxDocuments;
  const { url } = all.find(({ accountId, title }) => accountId === account && title === form)!;
  return [...(await (await fetch(service.url + url!)).text()).matchAll(/\((-?\$[\d,.]+)\)/g)].map(([, text]) => text);
};

test('tax forms separate contributions, rollovers and distributions, and count interest as income', async () => {
  const run = (source: string) => runQuery(`mutation { ${source} }`, undefined, service.backend);
  const bring = (amount: number, more: string) =>
    run(`deposit(accountId: "A2", externalDeposit: { source: external, sourceId: "bank-A2", amount: ${amount}, ${more}
      destinations: [{ destination: "velor-passive", amount: ${amount}, percent: 1 }] }) { summary { title } }`);
  for (const transfer of service.world.recurring) transfer.status = 'canceled';
  await bring(500, 'contributionYear: 2025');
  expect((await bring(700, 'contributionType: ROLLOVER_60_DAY')).deposit.summary.title).toBe('$700 rollover');
  await run(
    'withdraw(accountId: "A2", strategyKey: "velor-passive", amount: 800, type: dollars, destination: cash) { success }',
  );
  service.passDays(210);
  expect(await taxForm('A2', '2025 Form 5498')).toEqual(['$500.00', '$0.00', '$0.00']);
  // Another $8,200 came from another provider.
  expect(await taxForm('A2', '2026 Form 5498')).toEqual(['$3,500.00', '$8,900.00', '$0.00']);
  expect(await taxForm('A3', '2025 Form 1099')).toEqual(['$0.00', expect.stringMatching(/^\$340\./), '$0.00']);
});
