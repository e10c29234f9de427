import { useTrackEvent } from '../../../../core/analytics/facade';
import { lazyDrawer } from '../../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';

const AskVelorDrawer = lazyDrawer(() => import('../../questions/AskVelorDrawer'), 'AskVelorDrawer');

/** For a button that opens the ways to ask the team: what it does, and the drawer that stands beside it. */
export const useAskVelorDrawer = (variant: 'pencil' | 'text' | 'pill', text = '') => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const open = () => {
    void trackEvent('ask-velor-anything-entry-button-pressed--tap', { variant, text });
    toggle();
  };
  return { open, drawer: <AskVelorDrawer show={isOpen} onDismiss={toggle} /> };
};
