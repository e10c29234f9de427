/*
 * Picks the card component for a notification by its payload type and passes the notification
 * along as shared props; a type without a card is reported with its name.
 */
import { ServerSection } from '../../../../sdui/sections/ServerSection';
import { cardOfPayload } from './cardOfPayload';
import type { Notification } from './types';

export const CardOfNotification = ({ item }: { item: Notification }) => (
  <ServerSection
    section={item.payload}
    registry={cardOfPayload}
    shared={{ item }}
    service="Content"
    unknownMessage={`Notification type is ${item.payload?.__typename} -- this is a bug`}
  />
);
