import { createBackend } from '../../../service/backend';
import { AccountsDocument, RecentActivityDocument, type RecentActivityQuery } from '../../graphql/generated/operations';
import { graphQLClient } from './client';
import { refreshMoney } from './refreshMoney';
import { refreshMovements } from './refreshMovements';
import { connectOwnClient } from './testing';

test.each(['cache-first', 'cache-and-network', 'network-only'] as const)(
  'after a transfer, open pages refetch and keep their data meanwhile; closed pages are removed from the cache: %s',
  async (fetchPolicy) => {
    const backend = createBackend();
    const { controls } = backend;
    await connectOwnClient({ backend });
    const page = graphQLClient.watchQuery({ query: AccountsDocument, fetchPolicy });
    const seen: string[] = [];
    page.subscribe(({ data, error }) => seen.push(`${data ? 'data' : 'nothing'}${error ? ' and an error' : ''}`));
    await graphQLClient.query({ query: AccountsDocument });
    const closed = { query: RecentActivityDocument, variables: { accountId: 'A1' } };
    await graphQLClient.query(closed);
    seen.length = 0;

    await refreshMoney();
    expect(controls.callsOf('Accounts')).toHaveLength(2);
    expect(graphQLClient.readQuery(closed)).toBeNull();

    controls.setFault('Accounts', { errors: [{ message: 'No', code: 'INTERNAL_SERVER_ERROR' }] });
    await refreshMoney();
    expect(seen.at(-1)).toBe('data and an error');
    expect(seen).not.toContain('nothing');
  },
);

test('a page closed before its refetch ends leaves no old data in the cache', async () => {
  const backend = createBackend();
  await connectOwnClient({ backend });
  const page = { query: RecentActivityDocument, variables: { accountId: 'A1' } };
  const shown = graphQLClient.watchQuery(page).subscribe(() => {});
  const before = await graphQLClient.query(page);

  backend.world.movements.push({
    ...backend.world.movements.find(({ status }) => status === 'Pending')!,
    id: 'new',
    accountId: 'A1',
  });
  const refreshed = refreshMoney();
  shown.unsubscribe();
  await refreshed;
  const count = ({ recentActivity }: RecentActivityQuery) => recentActivity?.rows?.length;
  expect(count(graphQLClient.readQuery(page)!)).not.toBe(count(before.data!));
});

test('pending transfers stay visible while their status can’t be loaded', async () => {
  const backend = createBackend();
  await connectOwnClient({ backend });
  const page = graphQLClient.watchQuery({ query: RecentActivityDocument, variables: { accountId: 'A1' } });
  const seen: unknown[] = [];
  page.subscribe(({ data }) => seen.push(data?.recentActivity?.rows?.length));
  await page.refetch();

  backend.controls.setFault('RecentActivity', { html: 502 });
  const refreshed = refreshMovements();
  await refreshMoney();
  await expect(refreshed).rejects.toThrow('502');
  expect(seen.at(-1)).toBe(1);
});
