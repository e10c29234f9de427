import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type FlatListProps, View, type ViewProps } from 'react-native';

type OnMeasured = (left: number, top: number, width: number, height: number) => void;

/**
 * A list asks where it lies in the outer one. The browser leaves out how far that is scrolled, and the rows of another
 * place would be drawn.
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
