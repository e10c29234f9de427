import { useRef, useState } from 'react';

type Events = { onOpen?: () => void; onClose?: () => void };

/** Open state of a drawer. Ignores a second dismissal while the drawer slides away. */
export const useDrawerState = ({ onOpen, onClose }: Events = {}) => {
  const [isOpen, setIsOpen] = useState(false);
  const latest = useRef(false);
  const change = (next: boolean, callback?: () => void) => () => {
    if (latest.current === next) return;
    latest.current = next;
    setIsOpen(next);
    callback?.();
  };
  return { isOpen, open: change(true, onOpen), close: change(false, onClose) };
};
