const focus = (element: HTMLElement | null) => {
  if (!element) return false;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  return document.activeElement === element;
};

/** Moves the focus to the title. Returns whether there is one. */
export const focusTitle = (opened: HTMLElement) => focus(opened.querySelector<HTMLElement>('h1:not([inert] *)'));

/** Moves the browser's focus to a page's title, where screen readers and the Tab key then continue. */
export const focusPage = (page: HTMLElement) => {
  if (focusTitle(page) || !focus(page)) return;
  // Many titles appear only after their data has loaded.
  const observer = new MutationObserver(() => {
    if (document.activeElement !== page || focusTitle(page)) observer.disconnect();
  });
  observer.observe(page, { childList: true, subtree: true, attributeFilter: ['inert'] });
};
