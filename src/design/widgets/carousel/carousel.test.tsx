import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { render } from '../../testing/render';
import { Carousel } from './Carousel';
import { SnapCarousel, type SnapCarouselHandle } from './SnapCarousel';

test('the dots, the footer and the caller follow the current card', async () => {
  const onSnapToItem = jest.fn();
  const carouselRef = createRef<SnapCarouselHandle>();
  await render(
    <Carousel
      data={['Cash', 'Bonds', 'Stocks']}
      overwriteWidth={400}
      scaleFactor={0.5}
      showPagination
      carouselRef={carouselRef}
      carouselProps={{ firstItem: 1, onSnapToItem }}
      renderCard={({ item }) => <Text>{item}</Text>}
      CustomFooter={({ item }) => <Text>{`About ${item}`}</Text>}
    />,
  );
  expect(screen.getByLabelText('2 of 3')).toBeOnTheScreen();
  const [scroll] = screen.root!.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent(scroll!, 'momentumScrollEnd', {
    nativeEvent: { contentOffset: { x: 390, y: 0 } },
  });
  expect(screen.getByLabelText('3 of 3')).toBeOnTheScreen();
  expect(screen.getByText('About Stocks')).toBeOnTheScreen();
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  expect(carouselRef.current?.currentIndex).toBe(2);
});

test('the caller is told when a touch ends on the same card', async () => {
  const onStay = jest.fn();
  const onSnapToItem = jest.fn();
  await render(
    <SnapCarousel
      data={['Cash', 'Bonds']}
      renderItem={({ item }) => <Text>{item}</Text>}
      sliderWidth={400}
      itemWidth={400}
      onSnapToItem={onSnapToItem}
      onStay={onStay}
    />,
  );
  const [scroll] = screen.root!.queryAll(({ type }) => type === 'RCTScrollView');
  const restAt = (x: number) =>
    fireEvent(scroll!, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x, y: 0 } } });
  await restAt(0);
  expect(onStay).toHaveBeenCalledTimes(1);
  await restAt(400);
  expect(onStay).toHaveBeenCalledTimes(1);
  expect(onSnapToItem.mock.calls).toEqual([[1]]);
});
