import type { HomeNotificationsQuery } from '../../../../graphql/generated/operations';

export type Notification = NonNullable<
  NonNullable<NonNullable<HomeNotificationsQuery['homeNotifications']>['notifications']>[number]
>;

export type Payload = NonNullable<Notification['payload']>;
export type PayloadOf<Kind extends Payload['__typename']> = Extract<Payload, { __typename: Kind }>;

/** What a card is drawn from: what it tells, and the notification that it belongs to. */
export type CardProps<Kind extends Payload['__typename']> = { item: Notification; section: PayloadOf<Kind> };
