import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { VelorLogo } from '../../../../design/foundations/icons/VelorLogo';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { CARD_SHADOW, DEFAULT_CARD_COLOR, sheen } from './cards.data';
import { CorestoneMark } from './CorestoneMark';

const ASPECT_RATIO = 1.5;

/** Limits the card on tablets, so that the details below it stay visible. */
export const MAX_CARD_WIDTH = 480;

// Left offsets of the rows, enough to cover the largest card.
const ROWS = [24, 48, 24, 48, 24, 48, 24];
const COPIES = 10;

/** Repeats the emoji as a faint background. */
const EmojiPattern = ({ emoji }: { emoji: string }) => (
  <View aria-hidden style={styles.pattern}>
    {ROWS.map((left, row) => (
      <View key={row} style={[styles.patternRow, { paddingLeft: left }]}>
        {Array.from({ length: COPIES }, (_, index) => (
          <VelorText.MoneyThree key={index} style={styles.copy}>
            {emoji}
          </VelorText.MoneyThree>
        ))}
      </View>
    ))}
  </View>
);

export type GiftCardBaseProps = {
  color?: string;
  dollarValue?: number;
  emoji?: string;
  onEmojiPress?: () => void;
  noShadow?: boolean;
  children?: ReactNode;
};

/** Base of all gift cards. As wide as its parent, up to a maximum. */
export const GiftCardBase = ({
  color,
  dollarValue = 100,
  emoji,
  onEmojiPress,
  noShadow = false,
  children,
}: GiftCardBaseProps) => (
  <View style={[styles.card, !noShadow && styles.shadow]}>
    <View style={[styles.face, { backgroundColor: color || DEFAULT_CARD_COLOR }]}>
      {emoji ? <EmojiPattern emoji={emoji} /> : null}
      <LinearGradient colors={sheen} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={StyleSheet.absoluteFill} />
      <View style={styles.content}>
        <View style={styles.top}>
          <View style={styles.brand}>
            <VelorLogo type="light" width={50} height={16} />
            <View style={styles.strategy}>
              <CorestoneMark />
              <VelorText.Caption color="text.onMedia">Corestone</VelorText.Caption>
            </View>
          </View>
          <VelorText.MoneyThree color="text.onMedia">{`$${dollarValue}`}</VelorText.MoneyThree>
        </View>
        {onEmojiPress && (
          <View style={styles.right}>
            <Buttons.Pill
              height={32}
              text={emoji || 'Emoji'}
              accessibilityLabel="Choose an emoji"
              IconRight={<VelorIcon.Pencil />}
              onPress={onEmojiPress}
            />
          </View>
        )}
        {children}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: MAX_CARD_WIDTH, alignSelf: 'center', borderRadius: 10 },
  shadow: { boxShadow: CARD_SHADOW },
  // Set here instead of on the card: on phones, `aspectRatio` ignores the card's `maxWidth`.
  face: { width: '100%', aspectRatio: ASPECT_RATIO, borderRadius: 10, overflow: 'hidden' },
  pattern: { ...StyleSheet.absoluteFill, opacity: 0.35, pointerEvents: 'none' },
  patternRow: { flexDirection: 'row', marginTop: -8, marginBottom: 24 },
  copy: { marginRight: 24, flexShrink: 0, transform: [{ rotate: '45deg' }] },
  content: { flex: 1, padding: 20, justifyContent: 'space-between' },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  brand: { gap: 8 },
  strategy: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  right: { alignItems: 'flex-end' },
});
