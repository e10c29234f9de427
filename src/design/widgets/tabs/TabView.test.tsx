import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Platform, ScrollView, Text } from 'react-native';

import { render } from '../../testing/render';
import { TabView } from './TabView';

const routes = ['Overview', 'Holdings'].map((key) => ({ key }));
const ignore = () => {};

test('tabs stay mounted and in place while another page covers them and when the phone is turned', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const mounted = jest.fn();
  const Scene = ({ title }: { title: string }) => {
    useEffect(() => mounted(title), [title]);
    return <Text>{title}</Text>;
  };
  await render(
    <TabView
      navigationState={{ index: 1, routes }}
      onIndexChange={ignore}
      renderScene={({ route }) => <Scene title={route.key} />}
    />,
  );
  const [frame] = screen.root!.queryAll(({ props }) => Boolean(props.onLayout));
  const layOut = (width: number, height: number) =>
    fireEvent(frame!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height } } });

  await layOut(390, 700);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 390, animated: false });
  await layOut(0, 0); // as the browser reports it for a covered page
  expect(screen.getByText('Holdings')).toBeOnTheScreen();
  await layOut(844, 300);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 844, animated: false });
  expect(mounted.mock.calls).toEqual([['Overview'], ['Holdings']]);
});

test('on Android only swipes that no strip inside a tab takes turn the tab', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const choose = jest.fn();
  await render(
    <TabView navigationState={{ index: 0, routes }} onIndexChange={choose} renderScene={() => null} hasStrips />,
  );
  expect(screen.root!.queryAll(({ props }) => props.scrollEnabled === true)).toEqual([]);
  const [frame] = screen.root!.queryAll(({ props }) => Boolean(props.onLayout));
  await fireEvent(frame!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 700 } } });
  scrollTo.mockClear();

  const swipe = (end: 'Release' | 'Terminate', [first, ...moves]: [x: number, y: number][]) => {
    const at = ([pageX, pageY]: [number, number]) => ({ nativeEvent: { pageX, pageY, touches: [{}] } });
    const { props } = frame!;
    props.onTouchStart(at([300, 300]));
    if (!props.onMoveShouldSetResponder(at(first!))) return false;
    props.onResponderGrant(at(first!));
    for (const move of [first!, ...moves]) props.onResponderMove(at(move));
    props[`onResponder${end}`]({});
    return true;
  };
  expect(swipe('Release', [[280, 330]])).toBe(false);
  const left: [number, number][] = [
    [280, 300],
    [180, 350],
  ];
  expect(swipe('Terminate', left)).toBe(true);
  expect(swipe('Release', [...left, [190, 350]])).toBe(true);
  expect(choose).not.toHaveBeenCalled();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: true });

  swipe('Release', left);
  expect(scrollTo.mock.calls.slice(-2)).toEqual([[{ x: 100, animated: false }], [{ x: 400, animated: true }]]);
  expect(choose.mock.calls).toEqual([[1]]);
});
