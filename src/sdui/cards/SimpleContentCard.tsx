/*
 * Draws a row with an icon, texts and either a cross or a chevron. A card that can be dismissed
 * ignores its action and offers the cross; any other card runs its action on a press. A dismissal
 * goes to the shared store of dismissed cards, which hides the card, and separately to the
 * service, whose reply the card doesn't wait for.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../core/analytics/facade';
import { logFailure } from '../../core/store/logFailure';
import { VelorIcon } from '../../design/foundations/icons/VelorIcon';
import { touchOnly, PressableOpacityV2 } from '../../design/foundations/layout/Pressable';
import { VelorText } from '../../design/foundations/text/Text';
import { useColor } from '../../design/foundations/theme/colors';
import { SduiIcon, type ServerIcon } from '../../design/server/SduiIcon';
import { useSetPromptAsSeenMutation } from '../../graphql/generated/operations';
import type { UiAction } from '../uiAction/types';
import { useHandleUiAction } from '../uiAction/uiAction';
import { type Disclosure, DisclosureLink } from './DisclosureLink';
import { dismissCard, useIsCardDismissed } from './dismissedCards';

interface SimpleContentCardProps {
  topSpacing?: number;
  bottomSpacing?: number;
  horizontalSpacing?: number;
  /** Id under which the service remembers the dismissal. */
  uniqueId: string;
  title?: string | null;
  subtitle?: string | null;
  /** Runs on a press, unless the card can be dismissed. */
  action?: UiAction | null;
  icon?: ServerIcon | null;
  canBeDismissed?: boolean | null;
  /**
   * Called first on a dismissal, while the card is still shown.
   */
  postDismiss?: () => void;
  disclosure?: Disclosure | null;
  /**
   * Null and undefined count as true. Without effect on a card that can be dismissed, because the
   * cross takes the chevron's place.
   */
  isChevronEnabled?: boolean | null;
}

// Must not cover the link beside it.
const hitSlop = { top: 50, bottom: 50, left: 12, right: 50 };

export const SimpleContentCard = ({
  topSpacing = 0,
  bottomSpacing = 0,
  horizontalSpacing = 0,
  uniqueId,
  title,
  subtitle,
  action,
  icon,
  canBeDismissed,
  postDismiss,
  disclosure,
  isChevronEnabled,
}: SimpleContentCardProps) => {
  const isDismissed = useIsCardDismissed(uniqueId);
  const trackEvent = useTrackEvent();
  const handleUiAction = useHandleUiAction();
  const [setPromptAsSeen] = useSetPromptAsSeenMutation();
  const backgroundColor = useColor('surface.Z2');
  // Must stay below the hooks: the value turns true while the card is mounted, and React needs the
  // same hooks in each render.
  if (isDismissed) return null;

  // The request and the event are started but not awaited, so a failed request doesn't bring the
  // card back.
  const dismiss = () => {
    postDismiss?.();
    void logFailure(setPromptAsSeen({ variables: { promptId: uniqueId } }), 'A card could not be marked as seen');
    void trackEvent('dismiss-simple-content-card', { title, subtitle: subtitle ?? '' });
    dismissCard(uniqueId);
  };
  const margins = { marginTop: topSpacing, marginBottom: bottomSpacing, marginHorizontal: horizontalSpacing };
  const style = [styles.card, { backgroundColor }, margins];
  // Undefined also selects the plain View at the end. An action with canBeDismissed set to null
  // gives a handler, with true it gives undefined.
  const open = action && !canBeDismissed ? () => handleUiAction(action) : undefined;
  // True exactly when a link is drawn: it sits inside the subtitle's text, so it needs the
  // subtitle too. For example, { text: 'Terms', url: '' } gives false. With a link, the title
  // receives the press handler as well, and the pressable around the card gets the touchOnly
  // props.
  const hasLink = Boolean(subtitle && disclosure?.text && disclosure.url);
  const content = (
    <>
      {icon && <SduiIcon icon={icon} />}
      <View style={styles.texts}>
        <VelorText.SubtitleTwo onPress={hasLink ? open : undefined}>{title}</VelorText.SubtitleTwo>
        {Boolean(subtitle) && (
          <VelorText.BodyTwo color="text.secondary">
            {subtitle} <DisclosureLink disclosures={disclosure} />
          </VelorText.BodyTwo>
        )}
      </View>
      {canBeDismissed ? (
        <PressableOpacityV2 accessibilityLabel="Dismiss" onPress={dismiss} hitSlop={hitSlop} style={styles.cross}>
          <VelorIcon.Close width={20} height={20} colorSetting="icon.secondary" />
        </PressableOpacityV2>
      ) : (
        (isChevronEnabled ?? true) && <VelorIcon.ChevronRight />
      )}
    </>
  );
  // A dismissible card contains its own button. Inside a disabled outer button, it would be announced as disabled too.
  if (!open) return <View style={style}>{content}</View>;
  return (
    <PressableOpacityV2 {...(hasLink && touchOnly)} onPress={open} style={style}>
      {content}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  cross: { alignSelf: 'flex-start' },
});
