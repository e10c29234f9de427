import { ConfirmSendGiftScreen } from './ConfirmSendGiftScreen';
import { CustomizeGiftScreen } from './CustomizeGiftScreen';
import { GiftsDashboardScreen } from './dashboard/GiftsDashboardScreen';
import { GiftDetailsScreen } from './GiftDetailsScreen';

export const pages = {
  'Gifts/Dashboard': GiftsDashboardScreen,
  'Gifts/Customize': CustomizeGiftScreen,
  'Gifts/Send': ConfirmSendGiftScreen,
  'Gifts/Details': GiftDetailsScreen,
};
