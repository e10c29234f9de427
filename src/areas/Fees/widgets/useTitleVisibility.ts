import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether a page's title still shows in the page, and not yet in its bar. */
export const useTitleVisibility = () => {
  const [hideTitle, setHideTitle] = useState(true);
  const offset = useRef(0);
  const height = useRef<number>(undefined);
  const compare = () => setHideTitle(height.current === undefined || offset.current < height.current);
  return {
    hideTitle,
    /** For the block that holds the title. */
    onTitleLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
      compare();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
      compare();
    },
  };
};
