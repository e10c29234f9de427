const first = { capture: true, once: true };

/** Runs with the next press anywhere on the page, before what is pressed hears of it. Call what it returns to drop it. */
export const onNextPress = (run: () => void) => {
  document.addEventListener('click', run, first);
  return () => document.removeEventListener('click', run, first);
};
