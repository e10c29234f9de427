/*
 * Card for an announcement that opens in a global modal. The press handler replaces the default of
 * ItemCard, so the notification's own action does not run here.
 */
import { View } from 'react-native';

import { trackContentTap } from '../../../../core/analytics/contentTracking';
import { useDispatch } from '../../../../core/store/hooks';
import { gotoGlobalModal } from '../../../../navigation/globalModal';
import { CardFooter, CardTitle, OrganizationLogo } from './CardParts';
import { ItemCard } from './ItemCard';
import type { CardProps } from './types';

export const SplashAnnouncementCard = ({ item, section }: CardProps<'SplashAnnouncementNotificationPayload'>) => {
  const dispatch = useDispatch();
  const { organizationIdentifier, notificationId: contentId, publishedAt } = item;
  // Records the tap first and then opens the modal, without waiting for the tracking. A missing
  // organization is recorded as 'unknown'.
  const open = () => {
    void dispatch(
      trackContentTap({
        componentId: 'splash_screen_announcement_card',
        entryPoint: 'content_on_home_v2',
        contentId,
        velorOrganization: organizationIdentifier?.velorOrganization ?? 'unknown',
        strategyKey: 'unknown',
      }),
    );
    dispatch(gotoGlobalModal('GTMAnnouncement'));
  };
  // The payload has no video flag that is read here: a media URL in the screen data decides
  // whether the play icon appears.
  return (
    <ItemCard item={item} onPress={open}>
      <OrganizationLogo logo={organizationIdentifier?.logo} />
      <View>
        <CardTitle>{section.content?.title}</CardTitle>
        <CardFooter publishedAt={publishedAt} hasVideo={Boolean(section.content?.screenData?.mediaUrl)} />
      </View>
    </ItemCard>
  );
};
