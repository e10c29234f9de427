import { act, render } from '@testing-library/react-native';

import { PageFocusContext } from '../utils/inFront';
import { LoopingVideo } from './LoopingVideo';

const mockPlayer = { isPlaying: false, play: () => setPlaying(true), pause: () => setPlaying(false) };
const setPlaying = (isPlaying: boolean) => void Object.assign(mockPlayer, { isPlaying });
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

test('a looping video stands still while another page covers its own', async () => {
  jest.useFakeTimers();
  const page = (isInFront: boolean) => (
    <PageFocusContext value={isInFront}>
      <LoopingVideo source="https://videos.example/a.mp4" />
    </PageFocusContext>
  );
  const { rerender } = await render(page(true));
  for (const isInFront of [true, false, true]) {
    await rerender(page(isInFront));
    await act(async () => jest.runAllTimers());
    expect(mockPlayer.isPlaying).toBe(isInFront);
  }
});
