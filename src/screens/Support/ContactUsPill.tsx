/*
 * Draws an icon-only pill, named for screen readers by its label, whose tap records two events and
 * opens the support chat. The events are not awaited, so the chat opens without waiting for them.
 */
import { useTrackEvent } from '../../core/analytics/facade';
import { useDispatch } from '../../core/store/hooks';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { openChat } from '../../design/ports';
import { Buttons } from '../../design/widgets/buttons/older/Buttons';

export const ContactUsPill = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const open = () => {
    void trackEvent('contact-us-pill--tap');
    void trackEvent('intercom-chat');
    dispatch(openChat());
  };
  return (
    <Buttons.Pill
      onPress={open}
      height={36}
      bgColor="background"
      borderColor="divider"
      accessibilityLabel="Contact us"
      IconLeft={<VelorIcon.SupportChat width={24} height={24} colorSetting="text.secondary" />}
    />
  );
};
