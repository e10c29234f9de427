import { createBackend } from '../../../service/backend';
import { AccountsDocument, RecentActivityDocument, type RecentActivityQuery } from '../../graphql/generated/operations';
import { graphQLClient } from './client';
import { refreshMoney } from './refreshMoney';
import { tieOwnClient } from './testing';

test('when money has moved, pages on the screen ask again and keep what they show; closed ones are forgotten', async () => {
  const backend = createBackend();
  const { controls } = backend;
  await tieOwnClient({ backend });
  const page = graphQLClient.watchQuery({ query: AccountsDocument, notifyOnNetworkStatusChange: false });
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
});

test('a page that is closed before its new answer has come leaves no old one behind', async () => {
  const backend = createBackend();
  await tieOwnClient({ backend });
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
