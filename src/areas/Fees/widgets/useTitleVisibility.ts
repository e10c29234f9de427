import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Hides the title in the app bar while the title in the page is visible. */
export const useTitleVisibility = () => {
  const [hideTitle, setHideTitle] = useState(true);
  const offset = useRef(0);
  const height = useRef<number>(undefined);
  const compare = () => setHideTitle(height.current === undefined || offset.current < height.current);
  return {
    hideTitle,
    /** Pass it to the view that contains the title in the page. */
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
