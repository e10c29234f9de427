import { type ComponentRef, useRef } from 'react';
import { type FlatList, type NativeScrollEvent, type NativeSyntheticEvent, TextInput } from 'react-native';

const GAP = 16;

/**
 * Keeps the focused field visible when the keyboard shrinks the list. With several lists side by side, set `isActive`
 * only for the one in front.
 */
export const useFocusInView = (isActive: boolean) => {
  const ref = useRef<ComponentRef<typeof FlatList>>(null);
  const offset = useRef(0);
  const onLayout = () => {
    const input = isActive && TextInput.State.currentlyFocusedInput();
    if (!input) return;
    ref.current?.getNativeScrollRef()?.measureInWindow((_listLeft, listTop, _listWidth, listHeight) => {
      input.measureInWindow((_left, top, _width, height) => {
        const hidden = top + height + GAP - (listTop + listHeight);
        if (hidden > 0) ref.current?.scrollToOffset({ offset: offset.current + hidden });
      });
    });
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { ref, onLayout, onScroll, scrollEventThrottle: 16 };
};

/** Only browsers move the focus by the Tab key. */
export const keepFocusInView = () => {};
