import { act, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import type { Fault } from '../../../../service/controls';
import { accountRecord } from '../../../../service/world/records';
import { admin } from '../../../core/accounts/admin';
import type { AccountRecord } from '../../../core/accounts/records';
import { connectOwnClient } from '../../../core/graphql/testing';
import { StrategyReports2Document } from '../../../graphql/generated/operations';
import { renderPage } from '../../../sdui/testing/renderPage';
import { summarize } from './assetTypes';
import { useAssetTypes } from './useAssetTypes';

const strategy = (strategyKey: string, displayName = strategyKey) => ({ strategyKey, displayName });
const report = (strategyKey: string, value: number, changeDollars = 0) => ({
  strategyKey,
  value,
  reports: { YTD: [{ changeDollars: 1 }, { changeDollars, changePercent: 0.5 }] },
});
const known = {
  assetTypes: [
    { order: 1, strategies: [strategy('b'), strategy('a'), strategy('empty')] },
    { order: 2, strategies: [strategy('cash')] },
    { order: 0, strategies: null },
  ] as never,
  reports: [report('a', 100, 20), report('b', 100, -10), report('gone', 30, 5)],
  cash: 500,
  period: 'YTD',
  loading: false,
};

test('amounts are added up by asset type and account, the largest first', () => {
  const { assetTypes, ...total } = summarize(known);
  expect(total).toEqual({ value: 730, changeDollars: 15, changePercent: 15 / 715 });
  expect(assetTypes.map(({ order, value, changePercent }) => [order, value, changePercent])).toEqual([
    [2, 500, 0],
    [1, 200, 10 / 190],
    [0, 0, undefined],
  ]);
  expect(assetTypes[1]!.strategies.map(({ strategyKey, value }) => [strategyKey, value])).toEqual([
    ['a', 100],
    ['b', 100],
    ['empty', undefined],
  ]);
});

test.each([
  ['reports', { reports: undefined }],
  ['cash', { cash: undefined }],
])('there is no total without %s', (_, missing) => {
  const { assetTypes, ...total } = summarize({ ...known, ...missing });
  expect([total, assetTypes.map(({ value }) => value)]).toEqual([{}, [undefined, undefined, undefined]]);
});

const variables = { accountId: 'A1' };

type Options = { isListed?: boolean; cached?: []; fault?: Fault };

/** `cached` is in the cache before the page opens. */
const open = async ({ isListed = true, cached, fault = { hold: true } }: Options = {}) => {
  const backend = createBackend();
  const client = await connectOwnClient({ backend });
  if (cached) {
    const data = { __typename: 'Query' as const, strategyReports2: cached };
    client.writeQuery({ query: StrategyReports2Document, variables, data });
  }
  backend.controls.setFault('strategyReports2', fault);
  const investor = backend.findInvestor('ada@example.com')!;
  const account = backend.world.accounts.find(({ accountId }) => accountId === 'A1')!;
  const record = { ...(accountRecord(backend.world, investor, account) as AccountRecord), cash: 0 };
  const accounts = isListed ? [record] : [];

  let latest!: ReturnType<typeof useAssetTypes>;
  const Page = () => {
    latest = useAssetTypes({ period: 'YTD', accountId: 'A1' });
    return null;
  };
  await renderPage(<Page />, {
    backend,
    reducers: {
      admin: (current = { ...admin.defaultState, accounts }, action) => admin.reducer(current, action),
    },
  });
  await waitFor(() => expect(latest.assetTypes).not.toHaveLength(0));
  return { controls: backend.controls, latest: () => latest };
};

test('the value of an account is known once its reports are loaded, and only if the account is in the store', async () => {
  const { controls, latest } = await open();
  expect([latest().value, latest().loading]).toEqual([undefined, true]);
  await act(async () => controls.release());
  await waitFor(() => expect(latest().loading).toBe(false));
  expect(latest().value).toBeGreaterThan(0);

  const unlisted = await open({ isListed: false });
  await act(async () => unlisted.controls.release());
  await waitFor(() => expect(unlisted.latest().loading).toBe(false));
  expect(unlisted.latest().value).toBeUndefined();
});

test('a cached total of zero is ignored until a refetch confirms it', async () => {
  expect((await open({ cached: [] })).latest().value).toBeUndefined();
  const { latest } = await open({ cached: [], fault: { errors: [{ message: 'away' }] } });
  await waitFor(() => expect(latest().error).toBe('away'));
  expect(latest().value).toBeUndefined();
});
