import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { os } from '../../platform/os';

/** On Android the keyboard pushes the tab bar up, into the way of what is being typed. */
export const useHideOnKeyboardDidShow = () => {
  const [show, setShow] = useState(true);
  useEffect(() => {
    if (os !== 'android') return undefined;
    const opened = Keyboard.addListener('keyboardDidShow', () => setShow(false));
    const closed = Keyboard.addListener('keyboardDidHide', () => setShow(true));
    return () => {
      opened.remove();
      closed.remove();
    };
  }, []);
  return { show };
};
