import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useLayoutEffect } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, Text, View } from 'react-native';

import { CrossFadeBase } from './CrossFadeBase';
import { CrossFadeWithDynamicHeights } from './CrossFadeWithDynamicHeights';
import { FadeInContainer } from './FadeInContainer';
import { FadeInSequentially } from './FadeInSequentially';
import { FadingContainer } from './FadingContainer';
import { Height } from './Height';
import { Shakeable, type ShakeHandle } from './Shakeable';

const listen = jest.spyOn(AccessibilityInfo, 'addEventListener');
const timing = jest.spyOn(Animated, 'timing');
beforeEach(() => timing.mockClear());

const moves = () => timing.mock.calls.map(([, { toValue, duration, delay }]) => ({ toValue, duration, delay }));

test('a fade that is first rendered at its end does not animate, unless requested', async () => {
  const { rerender } = await render(<FadingContainer testID="instant" animate />);
  expect(screen.getByTestId('instant')).toHaveStyle({ opacity: 1 });
  expect(moves()).toEqual([]);
  await rerender(<FadingContainer testID="instant" animate={false} delay={50} />);
  expect(moves()).toEqual([{ toValue: 0, duration: 300, delay: 50 }]);

  timing.mockClear();
  await render(<FadingContainer animate instant={false} />);
  expect(moves()).toEqual([{ toValue: 1, duration: 300, delay: 0 }]);
});

test('with reduced motion, everything is in its final position immediately', async () => {
  const { rerender } = await render(<FadingContainer testID="box" />);
  const [, change] = listen.mock.calls.find(([event]) => event === 'reduceMotionChanged')!;
  await act(async () => change(true as never));
  await rerender(<FadingContainer testID="box" animate />);
  expect(moves()).toEqual([]);
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 1 });
  await act(async () => change(false as never));
});

test('a height animates when it is toggled, and jumps when its ends change', async () => {
  const { rerender } = await render(<Height testID="box" fromValue={0} toValue={40} />);
  await rerender(<Height testID="box" fromValue={0} toValue={40} animate />);
  expect(moves()).toEqual([{ toValue: 40, duration: 200, delay: 0 }]);
  await rerender(<Height testID="box" fromValue={0} toValue={90} animate />);
  expect(moves()).toHaveLength(1);
  expect(screen.getByTestId('box')).toHaveStyle({ height: 90 });
  await rerender(<Height testID="box" fromValue={0} toValue={0} disableZeroHeights />);
  expect(screen.getByTestId('box')).not.toHaveStyle({ height: 0 });
});

test('a height is never laid out at its old end after a jump', async () => {
  const heights: unknown[] = [];
  const Content = () => {
    // Runs before the effects of the views around it.
    useLayoutEffect(() => void heights.push(StyleSheet.flatten(screen.getByTestId('box').props.style).height));
    return null;
  };
  const draw = (height: number) => (
    <Height testID="box" animate toValue={height} disableZeroHeights>
      <Content />
    </Height>
  );
  const { rerender } = await render(<View />);
  await rerender(draw(0));
  await rerender(draw(40));
  expect(new Set(heights)).toEqual(new Set([undefined, 40]));
});

test.each([
  [false, [0, 125, 250, 375]],
  [true, [375, 250, 125, 0]],
])('children appear one after another (reverse: %s)', async (reverse, starts) => {
  await render(
    <FadeInSequentially animate reverse={reverse}>
      {['a', 'b', 'c', 'd'].map((letter) => (
        <Text key={letter}>{letter}</Text>
      ))}
    </FadeInSequentially>,
  );
  const slides = moves().filter(({ toValue }) => toValue === 0);
  const fades = moves().filter(({ toValue }) => toValue === 1);
  expect(slides).toEqual(starts.map((delay) => ({ toValue: 0, duration: 125, delay })));
  expect(fades).toEqual(starts.map((delay) => ({ toValue: 1, duration: 300, delay })));
});

test('a cross-fade keeps its content visible while only the hidden view is measured', async () => {
  await render(
    <CrossFadeWithDynamicHeights
      animate
      InitialView={<View testID="hidden" />}
      FinalView={<View testID="visible" />}
    />,
  );
  const measure = (name: string) =>
    fireEvent(screen.getByTestId(name, { includeHiddenElements: true }).parent!, 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 40 } },
    });
  const heights = () => {
    const found: unknown[] = [];
    for (let view = screen.getByTestId('visible').parent; view; view = view.parent)
      found.push(StyleSheet.flatten(view.props.style)?.height);
    return found.filter((height) => height !== undefined);
  };
  await measure('hidden');
  expect(heights()).toEqual([]);
  await measure('visible');
  expect(heights()).toEqual([40, 40]);
});

test('only the visible view takes touches', async () => {
  const press = jest.fn();
  const button = (name: string) => <Text onPress={() => press(name)}>{name}</Text>;
  const pressAll = async (...names: string[]) => {
    for (const name of names) await fireEvent.press(screen.getByText(name, { includeHiddenElements: true }));
  };

  for (const CrossFade of [CrossFadeBase, CrossFadeWithDynamicHeights]) {
    press.mockClear();
    const views = { InitialView: button('first'), FinalView: button('last') };
    const { rerender, unmount } = await render(<CrossFade {...views} />);
    await pressAll('first', 'last');
    await rerender(<CrossFade {...views} animate />);
    await pressAll('first', 'last');
    expect(press.mock.calls).toEqual([['first'], ['last']]);
    await unmount();
  }

  press.mockClear();
  const { rerender } = await render(<FadeInContainer animate={false}>{button('content')}</FadeInContainer>);
  await pressAll('content');
  await rerender(
    <FadeInContainer animate={false} show>
      {button('content')}
    </FadeInContainer>,
  );
  await pressAll('content');
  expect(press).toHaveBeenCalledTimes(1);
});

test('a parent can shake its content', async () => {
  const handle = createRef<ShakeHandle>();
  await render(<Shakeable ref={handle} />);
  handle.current?.shake();
  expect(moves().map(({ toValue }) => toValue)).toEqual([-14, 8, -4, 1, 0]);
});
