import { useTrackEvent } from '../../../../core/analytics/facade';
import { lazyDrawer } from '../../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../../design/widgets/drawer/useToggle';

const AskVelorDrawer = lazyDrawer(() => import('../../questions/AskVelorDrawer'), 'AskVelorDrawer');

/**
 * For a button that opens the drawer for contacting the team: its press handler, and the drawer to render beside it.
 */
export const useAskVelorDrawer = (variant: 'pencil' | 'text' | 'pill', text = '') => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const open = () => {
    void trackEvent('ask-velor-anything-entry-button-pressed--tap', { variant, text });
    toggle();
  };
  return { open, drawer: <AskVelorDrawer show={isOpen} onDismiss={toggle} /> };
};
