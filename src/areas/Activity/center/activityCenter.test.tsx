/*
 * Runs the activity pages against an in-memory backend and presses through them as a user would.
 * The tests cover filtering, initial filters, failures and the scheduled list. Helpers find
 * elements by role and name, so the labels of the filter rows, such as "Account All", are part of
 * what is checked.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { renderPage } from '../../../sdui/testing/renderPage';
import { ActivityCenterScreen, ScheduledActivityList } from './ActivityCenterScreen';

const signedInAs = 'ada+history@example.com';

/**
 * Each call gets a new backend unless one is passed; a test that sets faults or moves time must
 * pass its own to keep hold of it.
 */
const renderActivityCenter = (params = {}, backend = createBackend()) =>
  renderPage(ActivityCenterScreen, { backend, signedInAs, params });

/** Button on the drawer: the page has one of the same name. */
const press = async (name: string | RegExp) =>
  userEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
/**
 * Unlike `press`, expects exactly one match, as `findByRole` rejects when there are several.
 */
const choose = async (name: string) => userEvent.press(await screen.findByRole('checkbox', { name }));

test('each press on a filter updates the list; filters are summarised, survive the lock and can be cleared', async () => {
  const { lock } = await renderActivityCenter();
  await press('Filter');
  await press('Account All');
  await choose('Savings for the Years After All the Work');
  await choose('Traditional IRA');
  await press('Back');
  expect(await screen.findByRole('button', { name: 'Account 2 Accounts' })).toBeOnTheScreen();
  await press('Type All');
  await choose('Accounts');
  await press('Done');
  expect(await screen.findByText('Traditional IRA closed')).toBeOnTheScreen();
  // This row would be of the chosen type, but its account is not among the two chosen: the filters
  // narrow the list together.
  expect(screen.queryByText('Cash Account opened')).toBeNull();

  await lock(true);
  await lock(false);
  // Two accounts and one type make three, and the count is still there after the lock.
  await press('Filter (3)');
  await press('Clear');
  expect(await screen.findByRole('button', { name: 'Filter' })).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: 'Account All' })).toBeOnTheScreen();
});

test('initial filters are selected; removing the last one removes the restriction', async () => {
  await renderActivityCenter({
    initialFilters: {
      externalActivityCategoryFilter: { filter: ['WITHDRAWAL'] },
      movementStrategyKeyFilter: [{ movementStrategyKeys: ['corestone', 'uplands'] }],
    },
  });
  // One category and one strategy group make two, although the group holds two keys.
  await press('Filter (2)');
  await press(/^Strategy /);
  const isChosen = (name: string) => screen.getByRole('checkbox', { name }).props.accessibilityState?.checked;
  await screen.findByRole('checkbox', { name: 'Corestone' });
  // Both rows are checked because the keys of each are in the group. "All Strategies" is not, as a
  // restriction is set.
  expect(['All Strategies', 'Corestone', 'Uplands', 'Steadyline'].map(isChosen)).toEqual([false, true, true, false]);
  // Unchecking Uplands leaves Corestone; unchecking that leaves no rows, which drops the strategy
  // filter and checks "All Strategies" again. Only the category remains, hence "Filter (1)".
  await choose('Uplands');
  await choose('Corestone');
  expect(isChosen('All Strategies')).toBe(true);
  expect(await screen.findByRole('button', { name: 'Filter (1)' })).toBeOnTheScreen();
});

test('a failure is never shown as an empty list, and keeps the rows', async () => {
  const backend = createBackend();
  const fail = () => backend.controls.setFault('Activities', { errors: [{ message: 'No', code: 'BAD_USER_INPUT' }] });
  // Set before the page is rendered, so that the very first load fails and there are no earlier
  // rows to fall back on.
  fail();
  const { setFocused } = await renderActivityCenter({}, backend);
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(screen.queryByText(/find any activity/)).toBeNull();
  backend.controls.release('Activities');
  await press('Continue');
  expect(await screen.findByText(/moving from Steadyline/)).toBeOnTheScreen();

  // Activity since the last visit is there as soon as the page opens.
  backend.passDays(1);
  // Losing and regaining focus stands for leaving the page and coming back, which triggers the
  // refetch.
  await setFocused(false);
  await setFocused(true);
  expect(await screen.findByText(/moved from Steadyline/)).toBeOnTheScreen();
  fail();
  // The old rows are on screen already, so the last check would pass even without a new request.
  // Counting calls proves that one was made.
  const requestsBefore = backend.controls.callsOf('Activities').length;
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(backend.controls.callsOf('Activities').length).toBeGreaterThan(requestsBefore));
  expect(screen.getByText(/moved from Steadyline/)).toBeOnTheScreen();
});

test('scheduled activity has its own list', async () => {
  const { opened } = await renderActivityCenter();
  await press(/^Scheduled/);
  expect(opened).toEqual(['ActivityCenter/ScheduledActivities']);
  // The press only records the route in `opened`, so the page is rendered here separately.
  await renderPage(ScheduledActivityList, { signedInAs });
  expect(await screen.findByText('$100 recurring transfer')).toBeOnTheScreen();
  expect(screen.queryByText(/moving from/)).toBeNull();
});
