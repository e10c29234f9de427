import type { UserSettingsQuery } from '../../../graphql/generated/operations';

type Settings = NonNullable<UserSettingsQuery['userSettings']>;
type TopLevel = NonNullable<Settings['pushNotificationsSettings']>[number];
type Toggle = Extract<TopLevel, { __typename: 'NotificationToggle' }>;

export type Group = {
  __typename: 'NotificationGroup';
  id: string;
  groupLabel: string | null;
  /** Missing below a certain depth. */
  notificationChildren?: readonly Topic[] | null;
};
export type Topic = Toggle | Group;

/** All groups whose children are loaded, by id. */
export const mapGroups = (topics: readonly Topic[] | null | undefined) => {
  const groups = new Map<string, Group>();
  const waiting = [...(topics ?? [])];
  for (let topic = waiting.pop(); topic; topic = waiting.pop()) {
    if (topic.__typename !== 'NotificationGroup' || !topic.notificationChildren) continue;
    groups.set(topic.id, topic);
    waiting.push(...topic.notificationChildren);
  }
  return groups;
};
