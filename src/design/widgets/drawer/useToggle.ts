import { useCallback, useState } from 'react';

export const useToggle = () => {
  const [isOpen, setIsOpen] = useState(false);
  // `(was) => !was` would reopen a drawer if two presses that close it arrive together.
  const toggle = useCallback(() => setIsOpen(!isOpen), [isOpen]);
  return { isOpen, toggle };
};
