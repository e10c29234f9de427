// The browser's back button leaves the page unless there is an earlier history entry, so one is always kept in reserve.
// Each entry stores its depth; an entry created by a link to a page hash has none.
let depth = 0;

const deepen = (write: 'pushState' | 'replaceState', url?: string) => {
  depth += 1;
  history[write]({ depth }, '', url);
};

let isPassedOn = false;

/** Marks a press that a dialog received but doesn't handle. */
export const forwardBackPress = () => {
  isPassedOn = true;
};

/** Closes the top dialog, if there is one, by simulating the escape key. Phones do this by themselves. */
const closeDialog = () => {
  if (!document.querySelector('[role=dialog][aria-modal=true]')) return false;
  isPassedOn = false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return !isPassedOn;
};

/** Listens to the browser's back button. Return true if the press was handled; otherwise the page closes. */
export const onBackButton = (listener: () => boolean) => {
  const onPop = ({ state }: PopStateEvent) => {
    if (typeof state?.depth !== 'number') return deepen('replaceState');
    const isBack = state.depth < depth;
    depth = state.depth;
    if (!isBack) return undefined;
    return closeDialog() || listener() ? deepen('pushState') : history.go(-depth - 1);
  };
  // History entries survive a reload.
  depth = history.state?.depth ?? 0;
  if (!depth) {
    // Only the new entry keeps the page hash: it can be a link, which the back button would follow again.
    const { href, pathname, search } = location;
    history.replaceState({ depth }, '', pathname + search);
    deepen('pushState', href);
  }
  addEventListener('popstate', onPop);
  return () => removeEventListener('popstate', onPop);
};
