// The browser's back button leaves the page, unless an entry of the page lies before it: one is kept in reserve.
// Each entry knows its depth; a link followed through the page's hash makes an entry that doesn't.
let depth = 0;

const deepen = (write: 'pushState' | 'replaceState') => {
  depth += 1;
  history[write]({ depth }, '');
};

let isPassedOn = false;

/** For a dialog that gets a press which is not meant for it. */
export const passBackPressOn = () => {
  isPassedOn = true;
};

/** Closes the dialog in front, if there is one: a phone's system does that by itself. Dialogs listen to the escape key. */
const closeDialog = () => {
  if (!document.querySelector('[role=dialog][aria-modal=true]')) return false;
  isPassedOn = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return !isPassedOn;
};

/** The browser's back button. The listener tells whether it has dealt with the press; else the page is left. */
export const onBackButton = (listener: () => boolean) => {
  const onPop = ({ state }: PopStateEvent) => {
    if (typeof state?.depth !== 'number') return deepen('replaceState');
    const isBack = state.depth < depth;
    depth = state.depth;
    if (!isBack) return undefined;
    return closeDialog() || listener() ? deepen('pushState') : history.go(-depth - 1);
  };
  // After a reload the entries are still there.
  depth = history.state?.depth ?? 0;
  if (!depth) {
    history.replaceState({ depth }, '');
    deepen('pushState');
  }
  addEventListener('popstate', onPop);
  return () => removeEventListener('popstate', onPop);
};
