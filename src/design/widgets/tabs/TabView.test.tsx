import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ScrollView, Text } from 'react-native';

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
