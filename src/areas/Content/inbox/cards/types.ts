import type { HomeNotificationsQuery } from '../../../../graphql/generated/operations';

export type Notification = NonNullable<
  NonNullable<NonNullable<HomeNotificationsQuery['homeNotifications']>['notifications']>[number]
>;

export type Payload = NonNullable<Notification['payload']>;
export type PayloadOf<Kind extends Payload['__typename']> = Extract<Payload, { __typename: Kind }>;

/** Props of a card: the notification, and its payload as `section`. */
export type CardProps<Kind extends Payload['__typename']> = { item: Notification; section: PayloadOf<Kind> };
