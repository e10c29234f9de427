/*
 * Explains the promotion in a bordered box, one entry for each item from the service, with an icon
 * beside its texts. An entry whose disclaimer has a known key also gets a link that opens the
 * drawer with the likelihoods.
 */
import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import { SduiImage } from '../../../../design/server/SduiImage';
import { BorderedBox } from '../../../../design/widgets/basics/BorderedBox';
import type { ReferralScreenQuery } from '../../../../graphql/generated/operations';
import { useGlobalDrawer } from '../../../../sdui/globalDrawer/useGlobalDrawer';

type Screen = NonNullable<ReferralScreenQuery['referralScreen']>;
/**
 * Derived from the query, so a change to its fields shows up here as a type error.
 */
type Item = NonNullable<NonNullable<Screen['details']>['descriptionItems']>[number];

/**
 * The drawer is opened by a fixed key, the same one that DescriptionItem looks for in the
 * disclaimer.
 */
const CashRewardLikelihoodsDisclaimer = () => {
  const { openDrawer } = useGlobalDrawer();
  return (
    <VelorText.BodyOne onPress={() => openDrawer('cash_reward_likelihoods')}>
      <VelorUnderline>View likelihood.</VelorUnderline>
    </VelorText.BodyOne>
  );
};

/**
 * A disclaimer with any other key shows nothing, so a new kind needs its own case here.
 */
const DescriptionItem = ({ descriptionItem: { icon, heading, subheading, disclaimer } }: { descriptionItem: Item }) => (
  <View style={styles.item}>
    <SduiImage imageAsset={icon} />
    <View style={styles.texts}>
      <VelorText.SubtitleOne>{heading}</VelorText.SubtitleOne>
      <VelorText.BodyOne>{subheading}</VelorText.BodyOne>
      {disclaimer?.key === 'cash_reward_likelihoods' && <CashRewardLikelihoodsDisclaimer />}
    </View>
  </View>
);

/**
 * The heading identifies an entry for React, so headings must differ within the list. The box is
 * drawn even without items.
 */
export const HowItWorks = ({ items }: { items: readonly Item[] }) => (
  <>
    <VelorText.SubtitleOne>How it Works</VelorText.SubtitleOne>
    <Spacer.V spacing={4} />
    <BorderedBox style={styles.box}>
      {items.map((item) => (
        <DescriptionItem key={item.heading} descriptionItem={item} />
      ))}
    </BorderedBox>
  </>
);

/**
 * The texts fill the width left by the icon, so long lines wrap beside it instead of running out
 * of the box.
 */
const styles = StyleSheet.create({
  box: { padding: 20, gap: 24 },
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
