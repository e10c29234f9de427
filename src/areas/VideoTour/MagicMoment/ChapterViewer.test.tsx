import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import { ada } from '../../../core/analytics/testing';
import { analyticsClient } from '../../../core/analytics/testServices';
import { jsonStorage } from '../../../core/storage/jsonStorage';
import { storage } from '../../../platform/storage';
import { films } from '../../../platform/testFilm';
import { renderPage } from '../../../sdui/testing/renderPage';
import { useMagicMomentChapter } from '../shared/chapters';
import { MagicMomentProvider } from '../shared/MagicMomentProvider';
import { ChapterViewer } from './ChapterViewer';
import type { TourProgress } from './progressRecord';
import { PROGRESS_KEY } from './useMagicMomentProgress';

// Jest moves this call above the imports, so the viewer already gets the test film. The factory
// has to load the module itself, since imported names aren't available to it.
jest.mock('../../../platform/Film', () => jest.requireActual('../../../platform/testFilm'));

const stored = () => jsonStorage.get<TourProgress>(PROGRESS_KEY);
/**
 * Other events are left out, so that they can't disturb the exact lists expected below.
 */
const events = () =>
  analyticsClient.track.mock.calls.map(([name]) => name).filter((name) => name.startsWith('magic-moment'));

/**
 * Replaced after every render. Tests should read it afresh after each `act`, as an older object
 * may hold an outdated chapter.
 */
let tour: ReturnType<typeof useMagicMomentChapter>;
const Viewer = () => {
  const latest = useMagicMomentChapter();
  useEffect(() => {
    tour = latest;
  });
  // The viewer is mounted only once a chapter is loaded, because without one it would close
  // itself.
  return latest.chapter && <ChapterViewer />;
};

const open = async (chapterId: string, state: 'open' | 'client' = 'open') => {
  const page = await renderPage(
    <MagicMomentProvider>
      <Viewer />
    </MagicMomentProvider>,
    { user: { ...ada, state } },
  );
  // Storage was emptied before the test, so a record here means that the provider has written its
  // initial progress.
  await waitFor(async () => expect(await stored()).not.toBeNull());
  await act(async () => tour.loadChapter(chapterId));
  return page;
};

/** Scrolls the carousel to another page. */
const scrollTo = (index: number) => {
  // Pages count as 750 wide, so index 3 becomes an offset of 2250.
  const [scroll] = screen.root!.queryAll(({ type }) => type === 'RCTScrollView');
  return fireEvent(scroll!, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 750 * index, y: 0 } } });
};

beforeEach(async () => {
  analyticsClient.track.mockClear();
  await storage.removeItem(PROGRESS_KEY);
});

test('the closing page completes a chapter, and offers the next one', async () => {
  await open('welcome');
  screen.getByText('1 / 4');
  // Jumps from the first page to the last. Only the page that was left is reported, hence a single
  // scene view.
  await scrollTo(3);
  expect(events()).toEqual([
    'magic-moment-chapter-entered',
    'magic-moment-scene-view',
    'magic-moment-chapter-completed',
  ]);
  expect((await stored())!.chapters).toMatchObject({
    welcome: { status: 'completed', complete: true, lastViewedIndex: 3 },
    'personalized-portfolio': { status: 'in-progress' },
    'insights-deep-dive': { status: 'locked' },
  });
  await userEvent.press(screen.getByText('Start'));
  await screen.findByText('1 / 3');
  // The return to the first page adds no scene view, since the presenter is silent once the next
  // chapter starts.
  expect(events().slice(3)).toEqual(['magic-moment-chapter-entered']);
  // A single film proves that inactive pages don't render their videos.
  expect(Object.keys(films)).toEqual([expect.stringContaining('Personalization')]);
});

test('a chapter resumes where it was left, and starts over after its completion', async () => {
  await open('personalized-portfolio', 'client');
  await scrollTo(1);
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(events().slice(-2)).toEqual(['magic-moment-scene-view', 'magic-moment-chapter-exited']);
  await waitFor(async () => expect((await stored())!.chapters['personalized-portfolio'].lastViewedIndex).toBe(1));
  await act(async () => tour.loadChapter('personalized-portfolio'));
  expect(tour.chapter?.initialIndex).toBe(1);
  // Completion makes the next load start at 0, although index 1 was stored.
  await act(async () => tour.completeChapter('personalized-portfolio'));
  await act(async () => tour.loadChapter('personalized-portfolio'));
  expect(tour.chapter?.initialIndex).toBe(0);
  // Every plain object inherits a property of this name. The lookup must accept own keys only, so
  // the load leaves the current chapter in place.
  await act(async () => tour.loadChapter('constructor'));
  expect(tour.chapter?.id).toBe('personalized-portfolio');
});

test('the end of the tour is tracked once, and clients can open all chapters', async () => {
  await open('insights-deep-dive', 'client');
  expect(tour.chapter?.progress.status).toBe('in-progress');
  await scrollTo(2);
  screen.getByText("You're up to speed, Ada");
  expect(events().slice(-2)).toEqual(['magic-moment-chapter-completed', 'magic-moment-tour-completed']);
  // Coming back to the closing page completes the chapter again, but the tour only once.
  await scrollTo(1);
  await scrollTo(2);
  expect(events().slice(-2)).toEqual(['magic-moment-scene-view', 'magic-moment-chapter-completed']);
  expect((await stored())!.completedTourAt).toEqual(expect.any(Number));
});
