const HEARD_AFTER = 100;
const FORGOTTEN_AFTER = 3000;

/** For readers: an answer to a press that changes nothing they would notice. */
export const say = (text: string) => {
  const region = document.createElement('div');
  region.setAttribute('role', 'status');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  // Of what lies outside of a dialog they hear nothing.
  (document.activeElement?.closest('[aria-modal=true]') ?? document.body).append(region);
  // They only notice changes of what they know.
  setTimeout(() => {
    region.textContent = text;
  }, HEARD_AFTER);
  setTimeout(() => region.remove(), FORGOTTEN_AFTER);
};
