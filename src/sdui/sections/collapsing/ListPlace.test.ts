import type { FlatListInstance } from 'react-native';

import { ListPlace, type Shown } from './ListPlace';
import { createSharedScroll } from './sharedScroll';

const HEADER = 156;

const createList = (scroll = createSharedScroll(), height = 2000) => {
  const place = new ListPlace(scroll);
  const scrollToOffset = jest.fn();
  place.list.current = { scrollToOffset } as unknown as FlatListInstance;
  const show = (next: Partial<Shown>) =>
    place.show({ isActive: true, headerHeight: HEADER, onSectionViewed: () => {}, ...next });
  const layOut = (content = height) => {
    place.onLayout({ nativeEvent: { layout: { height: 700 } } } as never);
    place.onContentSizeChange(390, content);
  };
  const scrollTo = (y: number) =>
    (place.scrollHandler(false) as (event: unknown) => void)({ nativeEvent: { contentOffset: { y } } });
  const movedTo = () => scrollToOffset.mock.calls.map(([{ offset }]) => offset);
  return { place, show, layOut, scrollTo, movedTo, scroll };
};

test('a newly selected list starts below the header, and the header follows a list that is scrolled less', () => {
  const scroll = createSharedScroll();
  const [first, second, short] = [createList(scroll), createList(scroll), createList(scroll, 720)];
  first.show({});
  first.layOut();
  expect(first.movedTo()).toEqual([]);
  first.scrollTo(400);

  first.show({ isActive: false });
  second.show({});
  second.layOut();
  expect(second.movedTo()).toEqual([58]);
  second.scrollTo(0);
  expect(scroll.collapsed()).toBe(0);

  second.show({ isActive: false });
  first.show({});
  expect(first.movedTo()).toEqual([]);
  expect(scroll.collapsed()).toBe(58);

  // A short list can't scroll that far: the header expands to meet it.
  first.show({ isActive: false });
  short.show({});
  short.layOut();
  expect(short.movedTo()).toEqual([20]);
  expect(scroll.collapsed()).toBe(20);
});

test('the target section is shown after layout, and stays visible until the user touches the list', () => {
  const { place, show, layOut, movedTo, scrollTo } = createList();
  show({ targetSectionId: 'holdings' });
  layOut();
  expect(movedTo()).toEqual([]);
  place.placeSection('holdings', 800);
  scrollTo(800 - HEADER);
  place.placeSection('holdings', 900);
  expect(movedTo()).toEqual([800 - HEADER, 900 - HEADER]);

  scrollTo(300);
  place.placeSection('holdings', 1000);
  show({ targetSectionId: 'holdings' });
  expect(movedTo()).toHaveLength(2);
  show({ targetSectionId: undefined });
  place.onTouch();
  show({ targetSectionId: 'holdings' });
  expect(movedTo().at(-1)).toBe(1000 - HEADER);
});
