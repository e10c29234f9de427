const first = { capture: true, once: true };

/** Runs on the next press anywhere on the page, before its own handler. Call the returned function to cancel. */
export const onNextPress = (run: () => void) => {
  document.addEventListener('click', run, first);
  return () => document.removeEventListener('click', run, first);
};
