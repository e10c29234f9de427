/** Browsers see to it themselves. */
export const useFocusInSight = (_isActive: boolean) => ({});

/** What the Tab key comes to is shown whole: browsers leave it where it is once its edge can be seen. */
export const keepFocusInSight = () => {
  const show = ({ key }: KeyboardEvent) => {
    if (key === 'Tab') document.activeElement?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  };
  document.addEventListener('keyup', show);
  return () => document.removeEventListener('keyup', show);
};
