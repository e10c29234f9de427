const ANNOUNCE_DELAY = 100;
const REMOVE_DELAY = 3000;

/** Announces a result to screen readers when nothing else would make it noticeable. */
export const announce = (text: string) => {
  const region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  // While a dialog is open, screen readers ignore everything outside it.
  (document.activeElement?.closest('[aria-modal=true]') ?? document.body).append(region);
  // Screen readers announce a changed text, but not one that is added together with its region.
  setTimeout(() => {
    region.textContent = text;
  }, ANNOUNCE_DELAY);
  setTimeout(() => region.remove(), REMOVE_DELAY);
};
