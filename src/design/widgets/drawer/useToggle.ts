import { useCallback, useLayoutEffect, useRef, useState } from 'react';

export const useToggle = () => {
  const [isOpen, setIsOpen] = useState(false);
  const rendered = useRef(isOpen);
  useLayoutEffect(() => {
    rendered.current = isOpen;
  });
  // `(was) => !was` would reopen a drawer if two presses that close it arrive together. The function never changes, because
  // `useThrottle` only ignores the second tap of a double tap if its callback stays the same.
  const toggle = useCallback(() => setIsOpen(!rendered.current), []);
  return { isOpen, toggle };
};
