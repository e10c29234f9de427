import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { analyticsClient } from '../../../core/analytics/testServices';
import { createTestClient } from '../../../core/graphql/testing';
import { reportError, throwErrorSafe } from '../../../core/reporting/errors';
import { eventBus } from '../../../core/store/eventBus';
import { HomeScreenDocument } from '../../../graphql/generated/operations';
import { pullDown, renderHome } from '../testing';
import { HomeCarousel } from './carousel/HomeCarousel';
import { SectionsHomeScreen } from './SectionsHomeScreen';
import type { HomeSection } from './types';
import { columnsIn } from './UiHomeScreenAssetClasses';

jest.mock('../../VideoTour/shared/chapters', () => ({
  useMagicMomentChapter: (chapterId: string) => ({
    chapter: chapterId === 'welcome' ? { progress: { status: 'new' } } : null,
  }),
  useGoToMagicMomentChapter: () => () => {},
}));
jest.mock('../../../core/reporting/errors', () => ({
  ...jest.requireActual('../../../core/reporting/errors'),
  reportError: jest.fn(async () => {}),
  throwErrorSafe: jest.fn(),
}));

const newInvestor = () => createTestClient({ signedInAs: 'nia@example.com' });

const loadHome = async () => {
  const { data } = await newInvestor().query({ query: HomeScreenDocument, variables: { accountId: '' } });
  return data!.uiHomeScreen!;
};

type Sections = Awaited<ReturnType<typeof loadHome>>['sections'];

/** Renders the new investor's home with the given sections. */
const renderSections = async (change: (sections: HomeSection[]) => Sections, client = newInvestor()) => {
  const home = await loadHome();
  const sections = change(home.sections!);
  return renderHome(<SectionsHomeScreen home={{ ...home, sections }} accountId="" refetch={async () => {}} />, client);
};

const titles = () => screen.getAllByRole('heading').map(({ props }) => props.children);

test('a section that is malformed or unknown is left out and reported; its neighbours stay', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await renderSections(([header, classes, partners, questions]) => [
    { ...header!, data: null } as HomeSection,
    { __typename: 'UiHomeScreenHoroscope', sectionId: 'stars' } as never,
    classes!,
    { __typename: 'UiHomeScreenWealthCalculator', sectionId: 'calculator' },
    { ...partners!, data: { v1: { title: 'Partners', carouselItems: null, action: null } } } as HomeSection,
    questions!,
  ]);
  expect(titles()).toEqual([
    'Explore by asset class',
    'Stocks',
    'Bonds',
    'Crypto',
    'Real Estate',
    'Venture',
    'Cash',
    'Partners',
    'Questions',
  ]);
  expect(screen.getByText('Disclosures')).toBeOnTheScreen();
  const unknown = 'Received unsupported section type: __typename:UiHomeScreenHoroscope id:stars';
  expect(throwErrorSafe).toHaveBeenCalledWith(expect.objectContaining({ message: unknown }));
  expect(reportError).toHaveBeenCalledTimes(1);
});

test('a home without sections shows its header and footer', async () => {
  await renderSections(() => null);
  expect(screen.getByText('View FAQ')).toBeOnTheScreen();
  expect(screen.getByText('Disclosures')).toBeOnTheScreen();
});

test('investors who moved money recently see no first step', async () => {
  const withFirstStep = ([header]: HomeSection[]) => {
    const { data } = header as Extract<HomeSection, { __typename: 'UiHomeScreenHeader' }>;
    const primaryAction = { ...data!.v2!.primaryAction!, text: 'First step' };
    return [{ ...header!, data: { ...data, v2: { ...data!.v2, primaryAction } } } as HomeSection];
  };
  const { unmount } = await renderSections(withFirstStep);
  expect(screen.getByText('First step')).toBeOnTheScreen();
  await unmount();
  await renderSections(withFirstStep, createTestClient());
  await waitFor(() => expect(screen.queryByText('First step')).toBeNull());
  expect(screen.getByText('Next Up')).toBeOnTheScreen();
});

test('asset classes show their number of strategies, unless they have their own text', async () => {
  await renderSections(([, classes]) => [classes!]);
  for (const text of ['3 Strategies', 'Earns every day']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getAllByText('1 Strategy')).toHaveLength(3);
});

test.each([
  [200, 1],
  [320, 1],
  [375, 2],
  [700, 4],
  [2000, 4],
])('a window %i points wide has %i asset classes in a row', (width, columns) => {
  expect(columnsIn(width)).toBe(columns);
});

test('broken cards and unknown chapters are left out, but count for the position of the others', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const chapter = (chapterName: string, title: string) => ({
    __typename: 'CrashCourseHomeScreenCarouselItem' as const,
    chapterName,
    title,
    backgroundImage: null,
    backgroundOverlay: null,
  });
  const cards = [chapter('welcome', {} as never), chapter('gone', 'Gone'), chapter('welcome', 'How Velor invests')];
  await renderHome(<HomeCarousel carouselItems={cards} />);
  expect(screen.queryByText('Gone')).toBeNull();
  await userEvent.press(screen.getByText('How Velor invests'));
  const event = analyticsClient.track.mock.calls.find(([name]) => name === 'crashcoursecarousel');
  expect(event?.[1]).toMatchObject({ title: 'How Velor invests', index: 2 });
});

test('the questions of the home open in a drawer', async () => {
  await renderSections(() => []);
  await userEvent.press(screen.getByText('View FAQ'));
  await userEvent.press(screen.getByText('Is my money protected?'));
  expect(await screen.findByText(/Your investments are held in your name/)).toBeOnTheScreen();
  expect(screen.getByText('Chat with our Virtual Assistant')).toBeOnTheScreen();
});

test('pull-to-refresh refetches the sections', async () => {
  const pulled = jest.fn();
  eventBus.register('home/pull', () => pulled);
  await renderSections((sections) => sections);
  await pullDown();
  expect(pulled).toHaveBeenCalledTimes(1);
});
