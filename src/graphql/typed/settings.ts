import { graphql } from '../generated/typed';

export const PushToggleRow_NotificationToggle = graphql(`
  fragment PushToggleRow_NotificationToggle on NotificationToggle {
    id
    label
    subLabel
    isToggledOn
  }
`);
