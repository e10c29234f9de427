import { renderHook } from '@testing-library/react-native';
import { type FlatList, TextInput } from 'react-native';

import { useFocusInView } from './focusInView';

const at = (top: number, height: number) => ({
  measureInWindow: (callback: (...frame: number[]) => void) => callback(20, top, 350, height),
});

test.each([
  ['below the edge of the list', 452, true, [{ offset: 40 + 90 }]],
  ['in sight', 300, true, []],
  ['on another page', 452, false, []],
])('when the keyboard opens, a field %s scrolls only if necessary', async (_, top, isActive, scrolled) => {
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(at(top, 50) as never);
  const scrollToOffset = jest.fn();
  const { result } = await renderHook(() => useFocusInView(isActive));
  const { ref, onLayout, onScroll } = result.current;
  ref.current = { scrollToOffset, getNativeScrollRef: () => at(100, 328) } as unknown as typeof ref.current & FlatList;
  onScroll({ nativeEvent: { contentOffset: { x: 0, y: 40 } } } as never);
  onLayout();
  expect(scrollToOffset.mock.calls.flat()).toEqual(scrolled);
});
