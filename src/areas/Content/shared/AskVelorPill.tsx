import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { AppBarPill } from '../../../design/widgets/app-bar/AppBarPill';
import { lazyDrawer } from '../../../design/widgets/drawer/LazyDrawer';
import { useToggle } from '../../../design/widgets/drawer/useToggle';

const AskVelorDrawer = lazyDrawer(() => import('../questions/AskVelorDrawer'), 'AskVelorDrawer');

/** Opens the ways to ask the team. */
export const AskVelorPill = ({ text = '' }: { text?: string }) => {
  const trackEvent = useTrackEvent();
  const { isOpen, toggle } = useToggle();
  const open = () => {
    void trackEvent('ask-velor-anything-entry-button-pressed--tap', { variant: 'pill', text });
    toggle();
  };
  return (
    <>
      <AppBarPill
        onPress={open}
        text={text}
        width={text ? 130 : undefined}
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      <AskVelorDrawer show={isOpen} onDismiss={toggle} />
    </>
  );
};
