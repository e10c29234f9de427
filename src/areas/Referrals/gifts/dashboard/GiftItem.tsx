import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { accountHooks } from '../../../../core/accounts/hooks';
import { FullStoryView } from '../../../../core/analytics/FullStoryView';
import { readDate } from '../../../../core/format/readDate';
import { VelorText } from '../../../../design/foundations/text/Text';
import { type GiftRecord, UserGiftRole } from '../../shared/giftsState';
import { DEFAULT_CARD_COLOR } from '../cards/cards.data';
import { useGoToGiftDetails } from '../giftLinks';
import { useMissingForGifts } from '../gifts';

type GiftItemProps = {
  dollarValue: number;
  cardColor?: string;
  title?: string;
  subtitle?: string;
  Action?: ReactNode;
};

const GiftItem = ({ dollarValue, cardColor, title, subtitle, Action }: GiftItemProps) => (
  <View style={styles.item}>
    <View style={[styles.card, { backgroundColor: cardColor || DEFAULT_CARD_COLOR }]}>
      <VelorText.MoneyFive color="text.onMedia">{`$${dollarValue}`}</VelorText.MoneyFive>
    </View>
    <FullStoryView exclude style={styles.texts}>
      <VelorText.BodyTwo>{title}</VelorText.BodyTwo>
      <VelorText.Caption>{subtitle}</VelorText.Caption>
    </FullStoryView>
    {Action}
  </View>
);

const isPast = (moment: string | undefined) => Boolean(moment) && readDate(moment!).getTime() < Date.now();

/** Renders a gift as a row with its action. */
export const useRenderGiftItem = () => {
  const goToGiftDetails = useGoToGiftDetails();
  const goToCreateIndividualAccount = accountHooks.useOpenAccount('individual');
  const { needsToBeginAccountCreation, needsRiskProfile } = useMissingForGifts();

  return ({ giftId, userRole, card, summary, promoDetails }: GiftRecord) => {
    const isReceived = userRole === UserGiftRole.receiver;
    // Without an account, a card isn't paid on its payout date. Once paid, its account can have been closed.
    const mustClaim = isReceived && !summary.paidOn && (needsToBeginAccountCreation || needsRiskProfile);
    const isPaid = isReceived && isPast(promoDetails?.initialPayoutDate);
    const firstStep = needsToBeginAccountCreation
      ? 'Create an individual account to claim'
      : 'Finish your account to claim';
    return (
      <GiftItem
        key={giftId}
        dollarValue={card.amount}
        cardColor={card.customizations?.backgroundColor}
        title={summary.title}
        subtitle={mustClaim ? firstStep : summary.subtitle}
        Action={
          mustClaim ? (
            <VelorText.Button hitSlop={12} onPress={() => goToCreateIndividualAccount()}>
              Claim
            </VelorText.Button>
          ) : (
            !isPaid && (
              <VelorText.Button hitSlop={12} onPress={() => goToGiftDetails(giftId)}>
                View
              </VelorText.Button>
            )
          )
        }
      />
    );
  };
};

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 12 },
  card: { width: 56, height: 37, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
