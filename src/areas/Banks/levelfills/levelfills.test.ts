import { refreshMovements } from '../../../core/graphql/refreshMovements';
import type { NavAction, NavState } from '../../../core/navigation/types';
import type { RecordAction } from '../../../core/store/types';
import { answer, startCore } from '../../../core/testing';
import { showAlert } from '../../../platform/alert';
import { reducer as automaticDeposits } from '../shared/automaticDepositsState';
import { levelfills } from './levelfills';
import { reducer } from './levelfillsState';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../core/graphql/refreshMovements', () => ({ refreshMovements: jest.fn(async () => undefined) }));
beforeEach(() => jest.clearAllMocks());

const at = (routeName: string, params?: object): NavState => ({
  key: 'root',
  index: 0,
  routes: [{ key: routeName, routeName, params: params as never }],
});

const nav = (state: NavState = at('Home'), action: RecordAction): NavState => {
  const known = action as NavAction;
  if (known.type === 'Navigation/BACK') return at('Home');
  const leads = known.type === 'Navigation/NAVIGATE' || known.type === 'Navigation/REPLACE';
  return leads ? at(known.routeName, known.params) : state;
};

const start = () => startCore({ nav, levelfills: reducer, automaticDeposits });

const flow = (fields: object = {}) => ({
  data: {
    levelfillFlow: {
      screenStack: ['idealBalance', 'horoscope', 'frequency', 'confirmation'],
      initialState: null,
      bankAccount: { id: 'b1', sourceId: 'b1', bankLabel: 'Checking' },
      screenCopy: [],
      ...fields,
    },
  },
});

const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);
const weekly = {
  frequencyText: 'Weekly on Mondays',
  destinationType: 'custom',
  style: 'interval',
  intervalCount: 1,
  intervalPeriod: 'week',
  dayOfWeek: 'Monday',
} as const;

test('the service’s pages follow one another, and nothing of a changed Levelfill reaches into a new one', async () => {
  const core = start();
  const calls = answer({
    LevelfillFlow: flow({ initialState: { idealCashBalance: 9000 } }),
    recurringDeposit: { data: { recurringDeposit: null } },
    RecurringTransferUI: { data: { recurringTransfer: null } },
  });
  core.dispatch(levelfills.enterEditLevelfillFlow('A1', 'r1'));
  expect(core.route()).toBe('Levelfills/Loading');
  await settled();
  expect(core.route()).toBe('Levelfills/IdealBalance');
  expect(core.getState().levelfills).toMatchObject({ recurringTransferId: 'r1', idealCashBalance: 9000 });

  core.dispatch(levelfills.enterLevelfillFlowByAccountId('A2'));
  await settled();
  core.dispatch(levelfills.setIdealCashBalance(7000));
  core.dispatch(levelfills.next());
  expect(core.route()).toBe('Levelfills/Frequency');
  core.dispatch(levelfills.setFrequency(weekly));
  expect(core.route()).toBe('Levelfills/Confirmation');

  const submit = () => core.dispatch(levelfills.submitLevelfill(core.getState().levelfills.recurringTransferId));
  await Promise.all([submit(), submit()]);
  expect(core.route()).toBe('AccountTransfer');
  await submit();
  const sent = calls.filter(({ call }) => call === 'recurringDeposit').map(({ body }) => body);
  expect(sent).toEqual([
    expect.objectContaining({
      variables: {
        accountId: 'A2',
        externalDeposit: {
          amount: 0,
          destinations: [{ amount: 0, destination: 'cash', percent: 1 }],
          source: 'external',
          instant: true,
          sourceId: 'b1',
        },
        recurringDeposit: {
          style: 'interval',
          intervalCount: 1,
          intervalPeriod: 'week',
          dayOfWeek: 'Monday',
          amountProperties: { min: 0, max: 7000 },
          amountType: 'levelfill',
        },
      },
    }),
  ]);
});

test('who leaves while the pages are looked up stays where they are', async () => {
  const core = start();
  answer({ LevelfillFlow: flow() });
  core.dispatch(levelfills.enterLevelfillFlowByAccountId('A1'));
  core.dispatch(levelfills.go('Home'));
  await settled();
  expect(core.route()).toBe('Home');
});

test('a broken link is renewed as a part of the flow', async () => {
  const core = start();
  answer({ LevelfillFlow: flow({ screenStack: ['bankReLink', 'confirmation'] }) });
  core.dispatch(levelfills.enterLevelfillFlowByAccountId('A1'));
  await settled();
  expect(core.getState().nav.routes[0]).toMatchObject({ routeName: 'BankReLink', params: { levelfill: true } });
  core.dispatch(levelfills.setLinkedBank({ sourceId: 'b2', bankLabel: 'Savings' }));
  expect(core.route()).toBe('Levelfills/Confirmation');
  core.dispatch(levelfills.next());
  expect(core.route()).toBe('AccountTransfer');
});

test.each([
  ['no flow', { data: { levelfillFlow: null } }],
  ['only pages that are unknown here', flow({ screenStack: ['horoscope'] })],
  ['an error', { errors: [{ message: 'No', extensions: { code: 'NOT_FOUND' } }], data: null }],
])('%s: told, and back', async (_, reply) => {
  const core = start();
  answer({ LevelfillFlow: reply });
  core.dispatch(levelfills.enterLevelfillFlowByAccountId('A1'));
  await settled();
  expect(alerts()).toEqual(['Failed to start levelfills']);
  expect(core.route()).toBe('Home');
});

test('a failed call can be sent again, and what is shown tells whether it was needed', async () => {
  const core = start();
  const calls = answer({
    LevelfillFlow: flow({ screenStack: ['confirmation'] }),
    recurringDeposit: new TypeError('No connection'),
    RecurringTransferUI: { data: { recurringTransfer: null } },
  });
  core.dispatch(levelfills.enterLevelfillFlowByAccountId('A1'));
  await settled();
  await core.dispatch(levelfills.submitLevelfill());
  expect(alerts()).toEqual(['Unable to create Levelfill']);
  core.dispatch(levelfills.setIdealCashBalance(7000));
  core.dispatch(levelfills.setFrequency(weekly));
  await core.dispatch(levelfills.submitLevelfill());
  await settled();
  expect(alerts()).toEqual(['Unable to create Levelfill', 'Failed to create Levelfill']);
  expect(core.getState().levelfills.submission).toBe('none');
  expect(calls.map(({ call }) => call)).toContain('RecurringTransferUI');
  expect(refreshMovements).toHaveBeenCalledTimes(1);
});
