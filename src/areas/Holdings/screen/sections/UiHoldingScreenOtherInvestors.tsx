import { ScrollView, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../../design/server/SduiIcon';
import type {
  HoldingInvestorFieldsFragment,
  UiHoldingScreenOtherInvestorsFieldsFragment,
} from '../../../../graphql/generated/operations';
import SectionTitleRow from '../../../Strategy/shared/SectionTitleRow';

type Section = UiHoldingScreenOtherInvestorsFieldsFragment;

const HoldingInvestor = ({ name, logo, round }: HoldingInvestorFieldsFragment) => (
  <View style={styles.investor}>
    <View style={[styles.tile, { backgroundColor: useColorSetting_DEPRECATED('shade2') }]}>
      {logo && <SduiIcon icon={logo} width={108} height={108} />}
    </View>
    <VelorText.SubtitleTwo color="text.primary" style={styles.name}>
      {name}
    </VelorText.SubtitleTwo>
    {round ? <VelorText.Caption color="text.primary">{round}</VelorText.Caption> : null}
  </View>
);

/** Other investors in a private company. */
export const UiHoldingScreenOtherInvestors = ({ section: { title, holdingInvestors } }: { section: Section }) => (
  <>
    <SectionTitleRow title={title} />
    <Spacer.V spacing={6} />
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {holdingInvestors?.map((investor, index) => (
        <HoldingInvestor key={index} {...investor} />
      ))}
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  strip: { gap: 24, paddingHorizontal: 20 },
  investor: { width: 144 },
  tile: { width: 144, height: 144, alignItems: 'center', justifyContent: 'center', marginBottom: 12, borderRadius: 8 },
  name: { marginBottom: 4 },
});
