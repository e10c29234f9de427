import { useEffect, useEffectEvent } from 'react';

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** Calls back for each key that is pressed while no text field has focus. */
export const useTypedKeys = (press: (key: string) => void) => {
  const onPress = useEffectEvent(press);
  useEffect(() => {
    const handleKey = (event: KeyboardEvent) => {
      if (!event.ctrlKey && !event.metaKey && !event.altKey && !isTextField(event.target)) onPress(event.key);
    };
    document.addEventListener('keydown', handleKey);
    return () => document.removeEventListener('keydown', handleKey);
  }, []);
};
