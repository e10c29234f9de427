import type { ComponentProps } from 'react';

import { BaseNotificationCard } from '../../../../sdui/cards/NotificationCard';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { getOptimizedImageURI } from '../../shared/optimizedImage';
import type { Notification } from './types';

/** As wide as a card, whatever phone it is. */
const WIDTH = 125;

type ItemCardProps = Pick<ComponentProps<typeof BaseNotificationCard>, 'children' | 'onPress' | 'scrimBottomColors'> & {
  item: Notification;
};

/** A card on the picture of its item. Unless told otherwise a press does what the service wants. */
export const ItemCard = ({ item, ...card }: ItemCardProps) => {
  const handleUiAction = useHandleUiAction();
  const { cardBackgroundImage, seen, action } = item;
  return (
    <BaseNotificationCard
      cardBackgroundImage={getOptimizedImageURI({
        uri: cardBackgroundImage ?? '',
        width: WIDTH,
        fit: 'fill',
        quality: 90,
      })}
      seen={seen ?? false}
      onPress={() => void handleUiAction(action)}
      {...card}
    />
  );
};
