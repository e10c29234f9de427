import type { ComponentProps } from 'react';

import { BaseNotificationCard } from '../../../../sdui/cards/NotificationCard';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { getOptimizedImageURI } from '../../shared/optimizedImage';
import type { Notification } from './types';

/** Requested image width in points, the same on every phone. */
const WIDTH = 125;

type ItemCardProps = Pick<ComponentProps<typeof BaseNotificationCard>, 'children' | 'onPress' | 'scrimBottomColors'> & {
  item: Notification;
};

/** Card over the item's picture. Runs the item's action on a press, unless `onPress` is given. */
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
