import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { GiftRecord } from '../../shared/giftsState';
import { GiftCard } from '../cards/GiftCard';
import { MAX_CARD_WIDTH } from '../cards/GiftCardBase';
import { useGoToCustomizeGift } from '../giftLinks';
import { GiftSection } from './GiftSection';

const GAP = 16;

export const UnsentGiftCardCarousel = ({ gifts }: { gifts: readonly GiftRecord[] }) => {
  const goToCustomizeGift = useGoToCustomizeGift();
  const width = Math.min(useWindowDimensions().width * 0.8, MAX_CARD_WIDTH);
  return (
    <GiftSection title="Unsent gift cards" count={gifts.length}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={width + GAP}
        contentContainerStyle={styles.cards}
      >
        {gifts.map(({ giftId, card: { amount, customizations } }) => (
          <View key={giftId} style={{ width }}>
            <GiftCard.Unsent
              color={customizations?.backgroundColor}
              emoji={customizations?.emoji}
              dollarValue={amount}
              onPress={() => goToCustomizeGift(giftId)}
            />
          </View>
        ))}
      </ScrollView>
    </GiftSection>
  );
};

// Padding for the shadows, which the list would clip.
const styles = StyleSheet.create({ cards: { gap: GAP, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 28 } });
