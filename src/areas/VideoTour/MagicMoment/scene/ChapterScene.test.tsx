import { act, screen, userEvent } from '@testing-library/react-native';

import { render } from '../../../../design/testing/render';
import { Film } from '../../../../platform/Film';
import type { ScenePage } from '../chapters';
import { ChapterScene } from './ChapterScene';

jest.mock('../../../../platform/Film', () => ({ Film: jest.fn(() => null) }));

test('a press on the film pauses it, another goes on', async () => {
  const item: ScenePage = { type: 'MM_Scene', data: { name: 'Hello' }, video: { videoUrl: 'hello.m3u8' } };
  const nothing = () => {};
  await render(
    <ChapterScene
      item={item}
      index={0}
      pages={[item]}
      onBackPress={nothing}
      onForwardPress={nothing}
      onExitPress={nothing}
      onSharePress={nothing}
    />,
  );
  const film = () => jest.mocked(Film).mock.lastCall![0];
  await act(() => film().onPlayable());
  expect(film().isPlaying).toBe(true);
  await userEvent.press(screen.getByRole('button', { name: 'Pause' }));
  expect(film().isPlaying).toBe(false);
  await userEvent.press(screen.getByRole('button', { name: 'Play' }));
  expect(film().isPlaying).toBe(true);
});
