/*
 * Tests ChapterScene with fake films in place of real players. A test pushes playback statuses
 * into a film, covers or uncovers the page with setFocused, and then checks the calls to play,
 * pause and onForwardPress. The scene is rendered with autoProgress, so the end of its videos
 * leads to a move.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { films } from '../../../../platform/testFilm';
import { renderPage } from '../../../../sdui/testing/renderPage';
import type { ScenePage } from '../chapters';
import { ChapterScene } from './ChapterScene';

// The fake module fills the films object, in which the tests find each player by its video URL.
jest.mock('../../../../platform/Film', () => jest.requireActual('../../../../platform/testFilm'));

const onForwardPress = jest.fn();
// The tests share one mock, so without this its call counts would carry over.
beforeEach(() => onForwardPress.mockClear());

const renderScene = (video: Partial<ScenePage['video']>) => {
  const item: ScenePage = {
    type: 'MM_Scene',
    data: { name: 'Hello' },
    video: { mode: 'full', annotations: [], videoUrl: 'hello', ...video },
    Component: () => null,
    theme: {},
    sceneProps: {},
  };
  const ignore = () => {};
  return renderPage(
    <ChapterScene
      item={item}
      index={0}
      pages={[item]}
      onBackPress={ignore}
      onForwardPress={onForwardPress}
      onExitPress={ignore}
      onSharePress={ignore}
      autoProgress
    />,
  );
};

/**
 * Wrapped in act, so the state updates that a status causes are finished before the next
 * assertion. The film must already be rendered, or the lookup fails.
 */
const report = (name: string, status?: Parameters<(typeof films)[string]['report']>[0]) =>
  act(async () => films[name]!.report(status));
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

test('a press on the video pauses or resumes it, and it stays paused after another page was open', async () => {
  const { setFocused } = await renderScene({});
  const { player } = films.hello!;
  await report('hello');
  expect(player.play).toHaveBeenCalledTimes(1);
  await press('Pause');
  expect(player.pause).toHaveBeenCalledTimes(1);
  await setFocused(false);
  await setFocused(true);
  // Still one call: the pause by the user is kept apart from the focus, so the return of focus
  // does not resume the video.
  expect(player.play).toHaveBeenCalledTimes(1);
  await press('Play');
  expect(player.play).toHaveBeenCalledTimes(2);
});

test('a covered scene is paused, and moves on only once it is visible again', async () => {
  const { setFocused } = await renderScene({});
  await report('hello');
  await setFocused(false);
  expect(films.hello!.player.pause).toHaveBeenCalledTimes(1);
  // The end is remembered while the scene is covered, but the move waits until the scene is in
  // front.
  await report('hello', { didJustFinish: true, positionMillis: 10_000 });
  expect(onForwardPress).not.toHaveBeenCalled();
  await setFocused(true);
  expect(onForwardPress.mock.calls).toEqual([[true]]);
  // The scene has already been left automatically, so this press must not move a second time.
  await press('Next');
  expect(onForwardPress).toHaveBeenCalledTimes(1);
});

test('two videos start together, and the scene ends when both have ended', async () => {
  await renderScene({ mode: 'pip-with-asset', assetUrl: 'asset', annotations: ['First', 'Second'] });
  await report('hello');
  // One playable video of two is not enough. Both start after the second has reported.
  expect(films.hello!.player.play).not.toHaveBeenCalled();
  await report('asset');
  expect(films.hello!.player.play).toHaveBeenCalledTimes(1);
  expect(films.asset!.player.play).toHaveBeenCalledTimes(1);
  // The texts follow the position of 'hello', although 'asset' has reported no progress. 4900 and
  // 5000 lie on either side of the change between the two texts.
  await report('hello', { positionMillis: 4900 });
  screen.getByText('First');
  await report('hello', { positionMillis: 5000 });
  screen.getByText('Second');
  await report('asset', { didJustFinish: true });
  expect(onForwardPress).not.toHaveBeenCalled();
  await report('hello', { didJustFinish: true });
  expect(onForwardPress).toHaveBeenCalledTimes(1);
});

test('a scene without a video moves on at once', async () => {
  await renderScene({ mode: 'pip-with-asset', videoUrl: undefined, assetUrl: 'asset' });
  // Without videoUrl the asset is not mounted either, so there is nothing to wait for and the
  // scene counts as ended.
  expect(films).toEqual({});
  expect(onForwardPress.mock.calls).toEqual([[true]]);
});
