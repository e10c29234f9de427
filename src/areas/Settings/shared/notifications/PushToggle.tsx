import { ListItem } from '../../../../design/widgets/list/ListItem';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { useTogglePushNotification } from './useTogglePushNotification';

export const PushToggleRow_NotificationToggle = graphql(`
  fragment PushToggleRow_NotificationToggle on NotificationToggle {
    id
    label
    subLabel
    isToggledOn
  }
`);

interface PushToggleProps {
  notificationToggle: FragmentType<typeof PushToggleRow_NotificationToggle>;
  /** Replace the topic's own texts. An empty text hides it. */
  overrides?: { title?: string; subLabel?: string };
}

/** Switch for a notification topic. */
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
