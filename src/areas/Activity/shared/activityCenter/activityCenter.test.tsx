import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { analyticsClient } from '../../../../core/analytics/testServices';
import { showAlert } from '../../../../platform/alert';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { openFundingFlow } from '../../../Funding/shared/startFundingFlow';
import { ActivityList, type UserActivity } from './ActivityList';
import { type ActivityArgumentFilters, countFilters, toArguments, withoutEmptyGroups } from './filters';
import { useHandleActivityDetail } from './useHandleActivityDetail';

jest.mock('../../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../Funding/shared/startFundingFlow', () => ({ openFundingFlow: jest.fn(() => () => {}) }));

beforeEach(() => analyticsClient.track.mockClear());

const trackedEvents = () =>
  analyticsClient.track.mock.calls.map(([name]) => name).filter((name) => name.includes('activity'));

const activity = (typeName: string, fields: object = {}) =>
  ({
    __typename: typeName,
    activityId: 'a1',
    accountId: 'A2',
    title: `A ${typeName}`,
    lastUpdated: '2024-01-06T03:30:00Z',
    activityAccountType: { displayName: 'Roth IRA', accountType: 'ira_roth' },
    activityIcon: null,
    ...fields,
  }) as unknown as UserActivity;

const renderList = (activities: UserActivity[], variant?: 'strategy') =>
  renderPage(<ActivityList activitiesFragment={activities as never} variant={variant} />);

const accountId = 'A2';
const receipt = { accountId, showBackButton: true, showFooter: false };

test.each([
  ['TransactionUserActivity', {}, 'Transaction/DetailV2', { ...receipt, movementId: 'a1' }],
  [
    'YieldboxTransactionUserActivity',
    { movementId: '' },
    'Transaction/DetailV2',
    { ...receipt, movementId: 'a1', systemIntentId: 'a1' },
  ],
  [
    'YieldboxTransactionUserActivity',
    { movementId: 'm1' },
    'Transaction/DetailV2',
    { ...receipt, movementId: 'm1', systemIntentId: 'a1' },
  ],
  ['RolloverUserActivity', {}, 'RetirementRolloverReceipt', { accountId, userRolloverId: 'a1' }],
  [
    'AccountActionUserActivity',
    { accountActionType: 'ACCOUNT_OPENED' },
    'ActivityCenter/AccountActionDetail',
    {
      accountTypeName: 'Roth IRA',
      accountActionDateString: '2024-01-06T03:30:00Z',
      accountActionType: 'ACCOUNT_OPENED',
    },
  ],
  ['InterestPaymentUserActivity', {}, 'ActivityCenter/InterestPaymentDetail', { interestPaymentId: 'a1' }],
  ['DistributionPaymentUserActivity', {}, 'ActivityCenter/DistributionPaymentDetail', { dividendPaymentId: 'a1' }],
  ['RebalanceUserActivity', {}, 'ReweightReceipt', { accountId, systemIntentId: 'a1' }],
])('a %s opens its page', async (typeName, fields, page, params) => {
  const { opened, openedWith } = await renderList([activity(typeName, fields)]);
  await userEvent.press(screen.getByText(`A ${typeName}`));
  expect([opened, openedWith]).toEqual([[page], [params]]);
  await waitFor(() =>
    expect(trackedEvents()).toEqual([
      'activity-center-expand-receipt--tap',
      'native-activity-center-clicked-transaction',
    ]),
  );
});

test('unknown types of activity are left out and open nothing', async () => {
  await renderList([activity('HoroscopeUserActivity')]);
  expect(screen.getByText('Try changing your filters.')).toBeOnTheScreen();

  const Press = () => {
    const open = useHandleActivityDetail(activity('HoroscopeUserActivity'));
    open();
    return null;
  };
  const { opened } = await renderPage(<Press />);
  expect(opened).toEqual([]);
  expect(showAlert).toHaveBeenCalledWith('Could not open this activity. Please try again later.');
});

test('money of a rollover can be invested from its row; a strategy’s rows name no account', async () => {
  const rollover = activity('RolloverUserActivity', { rolloverCta: 'INVEST' });
  const { opened } = await renderList([rollover]);
  expect(screen.getByText('Jan 5, 2024 • Roth IRA')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Invest'));
  expect(opened).toEqual([]);
  expect(openFundingFlow).toHaveBeenCalledWith(
    'default-funding-flow',
    expect.objectContaining({
      accountId,
      accountType: 'ira_roth',
      rollover: { userRolloverId: 'a1' },
      sourceType: 'cash',
    }),
  );

  await renderList([activity('TransactionUserActivity')], 'strategy');
  expect(screen.getByText('Jan 5, 2024')).toBeOnTheScreen();
  expect(screen.queryByText('Invest')).toBeNull();
});

test('filters become arguments and are counted', () => {
  const filters: ActivityArgumentFilters = {
    accountTypeFilter: { filter: ['ira_roth'] },
    dateRangeFilter: { filter: { startDate: '2026-01-01', endDate: '2026-02-01' } },
    movementStrategyKeyFilter: [
      { movementStrategyKeys: ['corestone'] },
      { movementStrategyKeys: ['velor-treasury', 'cash'] },
      { movementStrategyKeys: [] },
    ],
    limit: 6,
  };
  const cleaned = withoutEmptyGroups(filters);
  expect(toArguments(cleaned)).toEqual({
    accountTypeFilter: ['ira_roth'],
    dateRangeFilter: { startDate: '2026-01-01', endDate: '2026-02-01' },
    externalActivityCategoryFilter: undefined,
    movementStrategyKeyFilter: ['corestone', 'velor-treasury', 'cash'],
    limit: 6,
  });
  expect(countFilters(cleaned)).toBe(4);
  expect(countFilters({})).toBe(0);
});
