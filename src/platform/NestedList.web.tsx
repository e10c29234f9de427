import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';

type OnMeasured = (left: number, top: number, width: number, height: number) => void;

/**
 * Adds the outer list's scroll offset to the measured position: in the browser it is missing, and the wrong rows would
 * render.
 */
const Measured = ({ ref, ...view }: ViewProps & { ref?: Ref<unknown> }) => {
  const own = useRef<ComponentRef<typeof View>>(null);
  useImperativeHandle(ref, () => ({
    measureLayout: (outer: ComponentRef<typeof View> & HTMLElement, onMeasured: OnMeasured) =>
      own.current?.measureLayout(outer, (left, top, width, height) =>
        onMeasured(left + outer.scrollLeft, top + outer.scrollTop, width, height),
      ),
  }));
  return <View {...view} ref={own} />;
};

export const NestedList = <Item,>(list: FlatListProps<Item>) => (
  <FlatList {...list} renderScrollComponent={(scroller) => <Measured {...(scroller as ViewProps)} />} />
);
