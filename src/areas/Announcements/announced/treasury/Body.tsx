import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { BenefitsList } from './BenefitsList';
import type { TreasuryGTMProps } from './schema';

/** Benefits of the new strategy. */
export const Body = ({ subtitle, disclaimer, listItems, maxYieldPercentage }: TreasuryGTMProps) => (
  <>
    <View
      accessible
      role="heading"
      accessibilityLabel={`Earn ${maxYieldPercentage} with government-backed securities`}
      style={styles.title}
    >
      <View style={styles.yield}>
        <VelorText.Heading1 role="none">{`Earn ${maxYieldPercentage}`}</VelorText.Heading1>
        <VelorText.Caption style={styles.mark}>1</VelorText.Caption>
        <VelorText.Heading1 role="none">{' with'}</VelorText.Heading1>
      </View>
      <VelorText.Heading1 role="none">government-backed securities</VelorText.Heading1>
    </View>
    <Spacer.V spacing={3} />
    <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
    <Spacer.V spacing={5} />
    <BenefitsList items={listItems} />
    <Spacer.V spacing={5} />
    <VelorText.Caption>{`¹ ${disclaimer}`}</VelorText.Caption>
  </>
);

const styles = StyleSheet.create({
  // Same width as a space, for when the whole title fits on one line.
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  yield: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '100%' },
  mark: { alignSelf: 'flex-start', marginLeft: 2 },
});
