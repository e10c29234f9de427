const focus = (element: HTMLElement | null) => {
  if (!element) return false;
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  return document.activeElement === element;
};

/** Tells whether there is a title within reach. */
export const focusTitle = (opened: HTMLElement) => focus(opened.querySelector<HTMLElement>('h1:not([inert] *)'));

/** In the browser readers begin at the title of a page, and the Tab key goes on from there. */
export const focusPage = (page: HTMLElement) => {
  if (focusTitle(page) || !focus(page)) return;
  // Many a title comes with the data.
  const observer = new MutationObserver(() => {
    if (document.activeElement !== page || focusTitle(page)) observer.disconnect();
  });
  observer.observe(page, { childList: true, subtree: true, attributeFilter: ['inert'] });
};
