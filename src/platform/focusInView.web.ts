/** Browsers do this themselves. */
export const useFocusInView = (_isActive: boolean) => ({});

/** Scrolls the focused element fully into view: browsers stop once its edge is visible. */
export const keepFocusInView = () => {
  const show = ({ key }: KeyboardEvent) => {
    if (key === 'Tab') document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  };
  document.addEventListener('keyup', show);
  return () => document.removeEventListener('keyup', show);
};
