import { act } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { analyticsClient } from '../../../../core/analytics/testServices';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { useIsHeaderFaint, useParallaxHeaderScrollAnimations } from './useParallaxHeaderScrollAnimations';

type Followed = ReturnType<typeof useParallaxHeaderScrollAnimations>;

const valueOf = (value: Followed[keyof Followed]) =>
  typeof value === 'number' ? value : (value as unknown as { __getValue: () => number }).__getValue();

const renderAnimations = async (headerHeight: number) => {
  const scrollY = new Animated.Value(0);
  let latest!: Followed;
  const Page = () => {
    latest = useParallaxHeaderScrollAnimations({ scrollY, imgHeight: 390, headerHeight });
    return null;
  };
  await renderPage(<Page />);
  return async (...places: number[]) => {
    for (const place of places) await act(async () => scrollY.setValue(place));
    return Object.values(latest).map(valueOf);
  };
};

test('the image moves at half speed and grows on overscroll; the header hides, and returns on scrolling back', async () => {
  const at = await renderAnimations(50);
  expect(await at(0)).toEqual([1, 0, 1]);
  expect(await at(-200)).toEqual([(390 + 400) / 390, 0, 1]);
  expect(await at(0, 290)).toEqual([1, -145, 1]);
  expect(await at(340)).toEqual([1, -170, 0]);
  expect(await at(2000)).toEqual([1, -195, 0]);
  expect(await at(2000 - 2.5 * 50)).toEqual([1, -195, 1]);
});

test('a header that is too tall for the animation stays visible, and is reported', async () => {
  const at = await renderAnimations(200);
  expect((await at(380))[2]).toBe(1);
  const reports = analyticsClient.track.mock.calls.filter(([name]) => name === 'input-range-decreasing-parallax');
  expect(reports.map(([, properties]) => properties)).toEqual([
    expect.objectContaining({ callSite: 'headerOpacity', inputRange: [0, -10, 190] }),
  ]);
});

test('a header takes presses only while at least half visible', async () => {
  const scrollY = new Animated.Value(0);
  let isFaint = false;
  const Page = () => {
    isFaint = useIsHeaderFaint({ scrollY, imgHeight: 390, headerHeight: 50 });
    return null;
  };
  await renderPage(<Page />);
  const at = async (place: number) => {
    await act(async () => scrollY.setValue(place));
    return isFaint;
  };
  // Scrolls past the image, then back up a little: the header returns at any scroll position.
  const places: [number, boolean][] = [
    [-200, false],
    [314, false],
    [316, true],
    [2000, true],
    [1950, true],
    [1880, false],
  ];
  for (const [place, expected] of places) expect([place, await at(place)]).toEqual([place, expected]);
});
