import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { os } from '../../platform/os';

/** On Android the keyboard would push the tab bar up over the content. */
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
