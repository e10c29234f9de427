/*
 * Tests the sections about the team, lessons, articles, questions, recommendations, withdrawals
 * and activity. The draw helper wraps a section in a strategy context and an action handler, and
 * renders it with a new client. All tests share one backend: its recorded calls add up over the
 * file and a fault stays until released, while the client's cache starts fresh with each draw.
 */
import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { featureFlagsCache } from '../../../core/flags/cache';
import { createTestClient } from '../../../core/graphql/testing';
import { renderPage } from '../../../sdui/testing/renderPage';
import type { UiAction } from '../../../sdui/uiAction/types';
import { SduiUiActionProvider } from '../../../sdui/uiAction/uiAction';
import { StrategyScreenContext } from '../shared/StrategyScreenContext';
import { UiStrategySectionActivityCenter, UiStrategySectionWithdrawals } from './activitySections';
import { UiStrategySectionMiniContentCard } from './cardSections';
import { UiStrategySectionLearn } from './education/UiStrategySectionLearn';
import { UiStrategySectionTeamList } from './team/UiStrategySectionTeamList';
import { UiStrategySectionFaqList } from './UiStrategySectionFaqList';
import { UiStrategySectionRecentContent } from './UiStrategySectionRecentContent';
import { UiStrategySectionRecommendation } from './UiStrategySectionRecommendation';

const backend = createBackend();
/**
 * An action without effect of its own; the tests just check that it reaches the handler.
 */
const action: UiAction = { __typename: 'DoNothingUiAction' };

/**
 * Returns the mock handler along with the page, so that a test can check which action a press
 * triggered. A second draw in the same test renders a separate page, and screen then refers to the
 * latest one.
 */
const draw = async (section: ReactElement, strategyKey = 'corestone') => {
  const handle = jest.fn();
  const page = await renderPage(
    <SduiUiActionProvider handleUiAction={handle}>
      <StrategyScreenContext value={{ strategyKey, accountId: 'A1' }}>{section}</StrategyScreenContext>
    </SduiUiActionProvider>,
    { client: createTestClient({ backend }) },
  );
  return { ...page, handle };
};

/**
 * A person without a portrait; the biography decides whether a press opens anything.
 */
const person = (firstName: string, biography: string | null) =>
  ({
    firstName,
    lastName: 'Lind',
    title: 'Analyst',
    biography,
    organizationDisplayName: 'Velor',
    headshot: null,
  }) as const;

test('a team member’s biography opens without a portrait, too, and only its close button closes it', async () => {
  const teamMembers = [person('Mara J.', 'She reads reports.'), person('Bo', null)];
  await draw(<UiStrategySectionTeamList section={{ title: 'The team', teamMembers } as never} />);
  // Bo has no biography, so this press opens no drawer. It isn't tracked either, which the list of
  // events at the end confirms.
  await userEvent.press(screen.getByText('Bo Lind'));
  expect(screen.queryByText('She reads reports.')).toBeNull();

  await userEvent.press(screen.getByText('Mara J. Lind'));
  // The heading uses the first name without the middle initial: "Mara J." becomes "Mara".
  expect(await screen.findByText('About Mara')).toBeOnTheScreen();
  // The backdrop is hidden from accessibility, so the query has to ask for hidden elements. The
  // biography must survive this press.
  await userEvent.press(screen.getByTestId('drawer-backdrop', { includeHiddenElements: true }));
  expect(screen.getByText('She reads reports.')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Waits, since the drawer's content needn't be gone right after the press.
  await waitFor(() => expect(screen.queryByText('She reads reports.')).toBeNull());
  const pressed = analyticsClient.track.mock.calls.filter(([name]) => name === 'strategy-team-member-pressed');
  expect(pressed.map(([, properties]) => properties)).toEqual([
    expect.objectContaining({ teamMemberName: 'Mara J. Lind' }),
  ]);
});

test('lessons are requested for the strategy and its tab', async () => {
  await draw(
    <UiStrategySectionLearn
      section={{ title: 'Learn' } as never}
      sectionContainerProps={{ isLast: true }}
      sectionGroupId="OVERVIEW"
    />,
  );
  expect(await screen.findByText('Learn')).toBeOnTheScreen();
  // Takes the latest call, because the backend is shared. The section group's id arrives as
  // uiLocationId.
  expect(backend.controls.callsOf('EducationCollection').at(-1)!.input).toEqual({
    strategyKey: 'corestone',
    uiLocationId: 'OVERVIEW',
  });
});

test('the section for articles is hidden without articles', async () => {
  // The limit of 2 lets the first two articles through and keeps out the third.
  const section = { title: 'From the team', contentItemLimit: 2 } as never;
  await draw(<UiStrategySectionRecentContent section={section} sectionContainerProps={{ isLast: true }} />);
  expect(await screen.findByText('The week in the markets')).toBeOnTheScreen();
  expect(screen.getByText('How a trade works')).toBeOnTheScreen();
  expect(screen.queryByText('Why we hold fewer companies')).toBeNull();

  await draw(<UiStrategySectionRecentContent section={section} sectionContainerProps={{ isLast: true }} />, 'farwater');
  // Waits for the second request before looking for the title, as it would be absent before an
  // answer anyway. The count covers the whole file, so a test placed earlier that loads the feed
  // would change it.
  await waitFor(() => expect(backend.controls.callsOf('Feed')).toHaveLength(2));
  expect(screen.queryByText('From the team')).toBeNull();
});

test('the section shows questions of investors if the feature is on, otherwise those of the service', async () => {
  const section = { title: 'Questions', questions: [{ question: 'Who picks?', answer: 'The team.' }] } as never;
  // Replaces the lookup for all flags, whatever their key. With false each flag falls back to its
  // own default, since false || standard gives standard; with true each one is on.
  const setFlag = (value: boolean) =>
    jest
      .spyOn(featureFlagsCache, 'getFlagResult')
      .mockImplementation((_key, standard) => ({ value: value || standard }) as never);
  setFlag(false);
  await draw(<UiStrategySectionFaqList section={section} />);
  await userEvent.press(await screen.findByRole('button', { name: 'Who picks?' }));
  expect(screen.getByText('The team.')).toBeOnTheScreen();

  setFlag(true);
  await draw(<UiStrategySectionFaqList section={section} />);
  expect(await screen.findByText('How long should I stay invested?')).toBeOnTheScreen();
  // The service's question is gone even though the section still contains it: the two sources
  // replace each other and aren't merged.
  expect(screen.queryByText('Who picks?')).toBeNull();
  expect(screen.getByText('View Disclosures')).toBeOnTheScreen();
  // Restores the real flag lookup, so that later tests don't run with all features switched on.
  jest.restoreAllMocks();
});

test('a recommendation with strategies can be collapsed, and has no button without an action', async () => {
  // Neither the list entry nor the call to action has an action, so without strategies the section
  // must not contain a single button, not even the one that collapses it.
  const list = [{ value: 'Fewer swings', subtext: 'One holds.', uiAction: null }];
  const strategies = [{ value: 'Steadyline', ctaText: 'See', uiAction: action }];
  const section = { title: 'Goes well with', list, cta: { text: 'More', uiAction: null } };
  await draw(<UiStrategySectionRecommendation section={section as never} />);
  expect(screen.queryByRole('button')).toBeNull();

  const { handle } = await draw(<UiStrategySectionRecommendation section={{ ...section, strategies } as never} />);
  // The list starts out expanded, so the first press on "Details" hides it. The strategies stay
  // visible, as the press on "See" shows.
  await userEvent.press(screen.getByRole('button', { name: 'Details' }));
  expect(screen.queryByText('Fewer swings')).toBeNull();
  await userEvent.press(screen.getByText('See'));
  expect(handle).toHaveBeenCalledWith(action, undefined, undefined);
});

// JavaScript reads a date without a time as midnight UTC. Formatted in local time, "2025-03-09"
// would turn into Mar. 8 anywhere west of Greenwich.
test('the deadline of a withdrawal is the same day in every time zone, and an invalid one is hidden', async () => {
  const draws = (nextWithdrawalDate: string | null) =>
    draw(<UiStrategySectionWithdrawals section={{ title: 'Withdrawals', nextWithdrawalDate } as never} />);
  await draws('2025-03-09');
  expect(screen.getByText('Mar. 9, 2025')).toBeOnTheScreen();
  await draws('soon');
  // The label is checked, not the date, because the whole row has to disappear.
  expect(screen.queryByText('Next request deadline')).toBeNull();
});

test('"View All" opens the activity with the filters of the section, but without its limit', async () => {
  const categories = ['DEPOSIT_INVESTMENT'];
  const section = { title: 'Your activity', externalActivityCategories: categories, limit: 1 } as never;
  const { opened, openedWith } = await draw(
    <UiStrategySectionActivityCenter section={section} sectionContainerProps={{ isLast: true }} />,
  );
  const title = await screen.findByText('Your activity');
  // Counts the dates inside the section, one per entry, to show that the limit of 1 applies here.
  // Going up two parents leads from the title to the element that also holds the list.
  expect(within(title.parent!.parent!).getAllByText(/^[A-Z][a-z]{2} \d+, \d{4}$/)).toHaveLength(1);
  await userEvent.press(screen.getByText('View All'));
  // The full screen gets the categories and the strategy but no limit. There is no account type
  // filter either, since the section names no account type.
  expect([opened, openedWith]).toEqual([
    ['ActivityCenter'],
    [
      {
        initialFilters: {
          externalActivityCategoryFilter: { filter: categories },
          movementStrategyKeyFilter: [{ movementStrategyKeys: ['corestone'] }],
        },
      },
    ],
  ]);
});

test('activity that failed to load can be retried', async () => {
  // Makes the first request fail. The fault sits on the shared backend, so it would also affect
  // later tests if it weren't released.
  backend.controls.setFault('Activities', { errors: [{ message: 'no' }] });
  await draw(
    <UiStrategySectionActivityCenter
      section={{ title: 'Your activity', limit: 1 } as never}
      sectionContainerProps={{ isLast: true }}
    />,
  );
  const retry = await screen.findByText('Try Again');
  // Released before the press, so that the retry gets an answer.
  backend.controls.release('Activities');
  await userEvent.press(retry);
  expect(await screen.findByText(/deposited into|on its way/)).toBeOnTheScreen();
  // The failure message must give way to the list, not stay above it.
  expect(screen.queryByText('Try Again')).toBeNull();
});

test('a small card without a header is hidden', async () => {
  // A subheader alone isn't enough to show the card.
  await draw(<UiStrategySectionMiniContentCard section={{ subheader: 'Every week.' } as never} />);
  expect(screen.queryByText('Every week.')).toBeNull();
});
