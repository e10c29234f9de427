import { ListItem } from '../../../../design/widgets/list/ListItem';
import { type FragmentType, getFragmentData } from '../../../../graphql/generated/typed';
import { PushToggleRow_NotificationToggle } from '../../../../graphql/typed/settings';
import { useTogglePushNotification } from './useTogglePushNotification';

interface PushToggleProps {
  notificationToggle: FragmentType<typeof PushToggleRow_NotificationToggle>;
  /** Texts in place of the topic's own; an empty one takes its place, too. */
  overrides?: { title?: string; subLabel?: string };
}

/** A topic of notifications with its switch. */
export const PushToggle = ({ notificationToggle, overrides = {} }: PushToggleProps) => {
  const togglePushNotification = useTogglePushNotification();
  const toggle = getFragmentData(PushToggleRow_NotificationToggle, notificationToggle);
  const title = 'title' in overrides ? overrides.title : toggle.label;
  const subtitle = 'subLabel' in overrides ? overrides.subLabel : toggle.subLabel;
  return (
    <ListItem.Switch
      title={title ?? ''}
      subtitle={subtitle || undefined}
      value={toggle.isToggledOn ?? false}
      onChange={() => togglePushNotification(toggle)}
    />
  );
};
