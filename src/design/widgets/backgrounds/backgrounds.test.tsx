import { act, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { BackgroundVideo } from '../../ports';
import { render } from '../../testing/render';
import { Background } from './Background';
import { VelorBackground } from './VelorBackground';

let beginPlaying: () => void;

const Video = ({ onBeginPlaying }: { onBeginPlaying: () => void }) => {
  // Without a dependency list this runs after each render, so `beginPlaying` refers to the
  // callback from the latest one.
  useEffect(() => {
    beginPlaying = onBeginPlaying;
  });
  return <Text>Video</Text>;
};

const Page = () => {
  BackgroundVideo.fill(Video);
  return (
    <Background.Video source={1} fallbackImageSource={{ uri: 'https://content.example/still.jpg' }}>
      <Text>Welcome</Text>
    </Background.Video>
  );
};

/**
 * Timers that fire here set state, and `act` makes sure that the resulting renders are finished
 * before the next check.
 */
const after = (time: number) => act(() => jest.advanceTimersByTime(time));
const isShown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Playing starts at 1200 ms, so the content is due at 1700: still hidden at 1600, visible at 1750.
// The last wait goes far beyond the 2000 ms limit, to show that the image no longer replaces a
// video that is on screen.
test('the content appears half a second after the video has started', async () => {
  await render(<Page />);
  await after(1200);
  expect(isShown('Welcome')).toBe(false);
  await act(() => beginPlaying());
  await after(400);
  expect(isShown('Welcome')).toBe(false);
  await after(150);
  expect([isShown('Welcome'), isShown('Video')]).toEqual([true, true]);
  await after(5000);
  expect(isShown('Video')).toBe(true);
});

test('a video that does not start in time is replaced by an image', async () => {
  await render(<Page />);
  await after(2000);
  expect([isShown('Welcome'), isShown('Video')]).toEqual([true, false]);
});

test('a page reaches its new colour, even if it re-renders during the transition', async () => {
  let draw: (color: string, text: string) => void;
  const Changing = () => {
    const [{ color, text }, set] = useState({ color: '#000000', text: 'Dark' });
    useEffect(() => {
      draw = (newColor, newText) => set({ color: newColor, text: newText });
    });
    return (
      <VelorBackground overrideColor={color}>
        <Text>{text}</Text>
      </VelorBackground>
    );
  };
  await render(<Changing />);
  await act(() => draw('#ffffff', 'Light'));
  await after(50);
  // Same colour, new text: this re-renders the page 50 ms into the transition without giving it a
  // new target.
  await act(() => draw('#ffffff', 'Loaded'));
  await after(1000);
  // Searches the rendered tree for the final colour, which the animation writes in `rgba` form
  // rather than as the hex value passed in.
  expect(JSON.stringify(screen.toJSON())).toContain('"backgroundColor":"rgba(255, 255, 255, 1)"');
});
