import { StyleSheet, View } from 'react-native';

import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { touchOnly, PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Buttons } from '../../../../design/widgets/buttons/older/Buttons';
import { GiftCardBase, type GiftCardBaseProps } from './GiftCardBase';

/** Card that can be sent. The whole card reacts to touch, and its button also to keyboards and screen readers. */
const UnsentGiftCard = ({ onPress, ...card }: GiftCardBaseProps & { onPress: () => void }) => (
  <PressableOpacityV2 {...touchOnly} pressedOpacity={0.8} onPress={onPress}>
    <GiftCardBase {...card}>
      <View style={styles.right}>
        <Buttons.Pill
          height={32}
          text="Send gift"
          accessibilityLabel={`Send gift of $${card.dollarValue ?? 100}`}
          IconRight={<VelorIcon.ArrowForward width={16} height={16} />}
          onPress={onPress}
        />
      </View>
    </GiftCardBase>
  </PressableOpacityV2>
);

const Person = ({ label, name }: { label: string; name?: string }) => (
  <View style={styles.person}>
    <VelorText.Caption color="text.onMedia">{label}</VelorText.Caption>
    <VelorText.BodyOne color="text.onMedia" numberOfLines={1}>
      {name}
    </VelorText.BodyOne>
  </View>
);

/** Card with its sender and recipient. Session recordings leave out their names. */
const SentGiftCard = ({ from, to, ...card }: GiftCardBaseProps & { from?: string; to?: string }) => (
  <GiftCardBase {...card}>
    <FullStoryView exclude style={styles.people}>
      <Person label="From" name={from} />
      <Person label="To" name={to} />
    </FullStoryView>
  </GiftCardBase>
);

export const GiftCard = { Unsent: UnsentGiftCard, Sent: SentGiftCard, Editing: GiftCardBase };

const styles = StyleSheet.create({
  right: { alignItems: 'flex-end' },
  people: { flexDirection: 'row', gap: 20 },
  person: { minWidth: 70, flexShrink: 1 },
});
