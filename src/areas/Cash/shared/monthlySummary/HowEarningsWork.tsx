import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { ReferralsShareButton } from '../../../Referrals/shared/ShareButton';
import { ShareVelorEntryPoints } from '../../../Referrals/shared/sharing';

const sections = [
  {
    key: 'total_earnings',
    title: 'What are Total Earnings?',
    body: [
      'All that you have earned so far with Cash Reserve and Treasury options. It includes the APY on cash in your strategies, and on cash that was on its way into Yieldbox.',
    ],
  },
  {
    key: 'earning_income',
    title: 'How is my money earning income from Treasury and Cash Reserve?',
    body: [
      'A deposit into Yieldbox earns the APY of Cash Reserve until the transaction is complete. Then the money moves to the option with the highest yield after taxes: for most clients that is one of the Treasury Money Market Funds.',
      'Cash that is set aside for purchases in your other strategies may earn APY, too. It is reinvested in Yieldbox.',
    ],
  },
  {
    key: 'pending_interest',
    title: 'What is Pending Interest?',
    body: [
      'In a Treasury fund you earn the daily yield of the fund for each day of the month on which your money was in it. When your money has moved during the month, these earnings may come in several payments. Until then they show as Pending Interest.',
    ],
  },
];

/** Explains the figures of the summary. */
export const HowEarningsWork = () => (
  <View style={styles.page}>
    <View style={styles.section}>
      <VelorText.Heading2>How do earnings work?</VelorText.Heading2>
      <VelorText.BodyTwo>
        Yieldbox earns interest from the highest yielding after-tax cash option on Velor: Treasury Money Market Funds
        and/or Cash Reserve.
      </VelorText.BodyTwo>
    </View>
    {sections.map(({ key, title, body }) => (
      <View key={key} style={styles.section}>
        <VelorText.SubtitleTwo role="heading" color="text.primary">
          {title}
        </VelorText.SubtitleTwo>
        {body.map((paragraph) => (
          <VelorText.BodyTwo key={paragraph}>{paragraph}</VelorText.BodyTwo>
        ))}
      </View>
    ))}
    <Divider />
    <View style={styles.section}>
      <VelorText.SubtitleTwo role="heading" color="text.primary">
        Find this helpful?
      </VelorText.SubtitleTwo>
      <VelorText.BodyTwo>
        Share with a friend and you both will get a cash bonus once your friend signs up.
      </VelorText.BodyTwo>
      <View style={styles.share}>
        <ReferralsShareButton
          text="Refer a friend"
          buttonType="text"
          entryPoint={ShareVelorEntryPoints.YIELDBOX_MONTHLY_SUMMARY}
        />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 32, paddingVertical: 8 },
  section: { gap: 10 },
  share: { alignItems: 'flex-start' },
});
