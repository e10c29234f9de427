import { StyleSheet, View } from 'react-native';

import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { VelorScroll } from '../../../design/widgets/simple-page/VelorScroll';
import { useGoBack } from '../../../navigation/hooks';
import type { ScreenProps } from '../../../navigation/router/navigator';
import type { GiftRecord } from '../shared/giftsState';
import { GiftCard } from './cards/GiftCard';
import { GiftDetails } from './GiftDetails';
import { GiftPage } from './GiftPage';
import { GiftScreenHeader } from './GiftScreenHeader';
import { WithGift } from './WithGift';

const Details = ({ gift: { card, summary } }: { gift: GiftRecord }) => {
  const goBack = useGoBack();
  return (
    <GiftPage>
      <GiftScreenHeader title="Gift card details" />
      <VelorScroll contentContainerStyle={styles.content}>
        <View style={styles.details}>
          <GiftCard.Sent
            from={card.fromName}
            to={card.toName}
            dollarValue={card.amount}
            color={card.customizations?.backgroundColor}
            emoji={card.customizations?.emoji}
          />
          <GiftDetails
            toEmail={card.toEmail ?? ''}
            note={card.message}
            sentOn={summary.sentOn}
            paidOn={summary.paidOn}
            transaction={summary.transaction}
          />
        </View>
      </VelorScroll>
      <View style={styles.footer}>
        <Buttons.Primary active text="Close" onPress={() => goBack()} />
      </View>
    </GiftPage>
  );
};

export const GiftDetailsScreen = ({ navigation }: ScreenProps<'Gifts/Details'>) => (
  <WithGift giftId={navigation.getParam('giftId')} missing="Got to GiftDetail screen but cannot findGiftByGiftId">
    {(gift) => <Details gift={gift} />}
  </WithGift>
);

const styles = StyleSheet.create({
  content: { padding: 20 },
  details: { gap: 24 },
  footer: { paddingHorizontal: 20, paddingBottom: 16, paddingTop: 12 },
});
