import type { FlatListInstance } from 'react-native';

type Scroller = { getScrollRef?: () => unknown; getInnerViewRef: () => unknown };

/**
 * For a list that holds further ones: tells them rightly where they lie in it. They measure from what this gives, and
 * from the scroller itself they would be off by how far it has been scrolled, and draw rows that nobody sees.
 */
export const placeListsWithin = (list: FlatListInstance | null) => {
  const scroller = list?.getScrollableNode() as Scroller | undefined;
  if (scroller) scroller.getScrollRef = () => scroller.getInnerViewRef();
};
