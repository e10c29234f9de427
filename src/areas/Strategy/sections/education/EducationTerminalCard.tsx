/*
 * Draws the card at the end of the lesson carousel: a gradient with a one-line title and an arrow.
 * A press runs the parent's handler and then reports the tap to analytics.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { trackContentTap } from '../../../../core/analytics/contentTracking';
import { useDispatch } from '../../../../core/store/hooks';
import { Icon } from '../../../../design/foundations/icons/Icon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { NotificationCardContainerBase } from '../../../../sdui/cards/NotificationCard';
import { educationLearnMoreBlack, educationLearnMorePurple } from './grounds.data';

/**
 * The strategyKey goes into the tracking event and has no influence on what is drawn or opened.
 */
type EducationTerminalCardProps = { title?: string | null; onPress?: () => void; strategyKey: string };

export const EducationTerminalCard = ({ title, onPress, strategyKey }: EducationTerminalCardProps) => {
  const dispatch = useDispatch();
  // The parent's handler comes first and is optional; the tap is tracked even without it. The
  // dispatch isn't awaited, so the press handler returns without waiting for tracking.
  const open = () => {
    onPress?.();
    void dispatch(
      trackContentTap({
        componentId: 'education_carousel_terminal_card',
        entryPoint: 'education_carousel',
        contentId: 'terminal',
        velorOrganization: 'unknown',
        strategyKey,
      }),
    );
  };
  // The gradient is chosen by a hook inside the JSX. That works because this component has no
  // early return or condition before it; adding one would change the order of hooks.
  return (
    <PressableOpacityV2 onPress={open} style={styles.fill}>
      <NotificationCardContainerBase>
        <LinearGradient
          colors={useLightOrDark(educationLearnMoreBlack, educationLearnMorePurple)}
          style={styles.ground}
        >
          <VelorText.SubtitleTwo color="text.onMedia" numberOfLines={1} style={styles.title}>
            {title}
          </VelorText.SubtitleTwo>
          <Icon.RightArrowInCircle width={19} height={19} fill="white" />
        </LinearGradient>
      </NotificationCardContainerBase>
    </PressableOpacityV2>
  );
};

/**
 * The title may shrink, so a long one is cut off at one line instead of pushing the arrow out of
 * the card.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', padding: 12 },
  title: { flexShrink: 1 },
});
