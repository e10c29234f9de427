import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { VelorColors } from '../../foundations/theme/legacyPalette.data';
import { useBadges } from './badgeContext';

export const Badge = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.dot, style]} />;

type BadgeProps = {
  badge?: string;
  /** Used if there is no `badge`. */
  badges?: readonly string[];
  /** A press marks the badge as seen. */
  autoDismiss?: boolean;
  badgeContainerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
};

/** Adds a dot to a component while one of its badges is active. */
export const Badgable = <Props extends { onPress?: (...args: never[]) => unknown }>(
  Component: ComponentType<Props>,
  containerStyle?: ViewStyle,
  dotStyle?: ViewStyle,
) =>
  function WithBadge({
    badge,
    badges = [],
    autoDismiss = false,
    badgeContainerStyle,
    badgeStyle,
    ...rest
  }: Omit<Props, keyof BadgeProps> & BadgeProps) {
    const { active, ensureInactive } = useBadges();
    const props = rest as unknown as Props;
    const isShown = badge ? active.has(badge) : badges.some((id) => active.has(id));
    if (!isShown) return <Component {...props} />;

    const press = (...args: never[]) => {
      if (badge && autoDismiss) ensureInactive(badge);
      props.onPress?.(...args);
    };
    return (
      <View>
        <View style={[styles.overlay, containerStyle, badgeContainerStyle]}>
          <Badge style={[dotStyle, badgeStyle]} />
        </View>
        <Component {...props} onPress={press} />
      </View>
    );
  };

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: VelorColors.red },
  overlay: { position: 'absolute', width: '100%', height: '100%' },
});
