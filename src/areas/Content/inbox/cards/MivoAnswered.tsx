/*
 * Shows a question of the investor that has been answered, with the author's picture and the age
 * of the answer. A press records the tap, opens the question and then marks it as viewed, which
 * leads to a refresh of the notifications. It builds on the plain card container instead of
 * ItemCard, since it has a solid panel and its own press handling.
 */
import { StyleSheet, View } from 'react-native';

import { trackContentTap } from '../../../../core/analytics/contentTracking';
import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorColors } from '../../../../design/foundations/theme/legacyPalette.data';
import { NotificationCardContainerBase } from '../../../../sdui/cards/NotificationCard';
import { refreshNotificationsAfter } from '../../shared/engagement/refreshNotifications';
import { useAskVelorAnything } from '../../shared/questions/useAskVelorAnything';
import { CardFooter } from './CardParts';
import type { CardProps } from './types';

/** Card for an answered question of the investor. */
export const MivoAnswered = ({ item, section }: CardProps<'MivoAnsweredNotificationPayload'>) => {
  const dispatch = useDispatch();
  const { gotoAskVelorQuestionViewer, trackVelorTakeViewed } = useAskVelorAnything();
  const { notificationId, organizationIdentifier, seen, publishedAt } = item;
  const { question, authorIdentifier } = section.mivoAnswered ?? {};
  // Without a question there is nothing to show, so the card renders nothing. This has to come
  // after the hooks, which must run on every render.
  if (!question) return null;
  // Unlike a null check, this also replaces an empty string, so the label never ends after the
  // word Ask.
  const velorOrganization = organizationIdentifier?.velorOrganization || 'Velor';
  // The notification id doubles as the content id for tracking, for the viewer and for the viewed
  // mark.
  const open = () => {
    void dispatch(
      trackContentTap({
        componentId: 'mivo_answered_notification',
        entryPoint: 'content_on_home_v2',
        contentId: notificationId,
        velorOrganization,
        strategyKey: 'unknown',
      }),
    );
    gotoAskVelorQuestionViewer(notificationId);
    // Comes after the navigation and is not awaited, so the viewer opens without waiting for the
    // network. The refresh receives the promise of the viewed call, so it can wait until the
    // server knows about it.
    void refreshNotificationsAfter(trackVelorTakeViewed(notificationId));
  };
  return (
    <PressableOpacityV2 onPress={open} style={styles.pressable}>
      <NotificationCardContainerBase variant={seen ? 'seen' : undefined}>
        <View style={styles.panel}>
          <Row style={styles.head}>
            <VelorIcon.SupportChat width={24} height={24} fill="white" />
            <VelorText.Caption color="text.onMedia" style={styles.name}>{`Ask ${velorOrganization}`}</VelorText.Caption>
          </Row>
          <View>
            <VelorText.SubtitleTwo color="text.onMedia" numberOfLines={4} ellipsizeMode="tail">
              {question}
            </VelorText.SubtitleTwo>
            <CardFooter publishedAt={publishedAt} headshot={authorIdentifier?.headshot} />
          </View>
        </View>
      </NotificationCardContainerBase>
    </PressableOpacityV2>
  );
};

/**
 * The panel fills the card and pushes its two children apart: the label sits at the top, the
 * question and footer at the bottom.
 */
const styles = StyleSheet.create({
  pressable: { flex: 1 },
  panel: { flex: 1, justifyContent: 'space-between', padding: 12, backgroundColor: VelorColors.dark[200] },
  head: { gap: 4 },
  name: { flexShrink: 1 },
});
