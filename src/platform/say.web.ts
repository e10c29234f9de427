const HEARD_AFTER = 100;
const FORGOTTEN_AFTER = 3000;

/** For readers: an answer to a press that changes nothing they would notice. */
export const say = (text: string) => {
  const region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  // While a dialog is open readers leave out all that lies outside of it.
  (document.activeElement?.closest('[aria-modal=true]') ?? document.body).append(region);
  // They read a text out when it changes, not when it comes together with its region.
  setTimeout(() => {
    region.textContent = text;
  }, HEARD_AFTER);
  setTimeout(() => region.remove(), FORGOTTEN_AFTER);
};
