import { useTrackEvent } from '../../../core/analytics/facade';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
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
      <Buttons.Pill
        onPress={open}
        text={text}
        height={36}
        width={text ? 130 : undefined}
        bgColor="background"
        borderColor="divider"
        textColor="text.secondary"
        IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
      />
      <AskVelorDrawer show={isOpen} onDismiss={toggle} />
    </>
  );
};
