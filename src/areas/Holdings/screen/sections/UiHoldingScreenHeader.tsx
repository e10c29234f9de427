import { StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { UiHoldingScreenHeaderFieldsFragment } from '../../../../graphql/generated/operations';
import { HoldingLogoAsset } from '../../shared/HoldingLogoAsset';

type Section = UiHoldingScreenHeaderFieldsFragment;

export const UiHoldingScreenHeader = ({ section: { title, subtitle, imageAsset } }: { section: Section }) => (
  <>
    <VelorPadded horizontalOnly useFlex={false}>
      <View style={styles.row}>
        <HoldingLogoAsset imageAsset={imageAsset} containerStyle={styles.logo} />
        <View style={styles.names}>
          <VelorText.Heading3>{title}</VelorText.Heading3>
          {subtitle ? <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo> : null}
        </View>
      </View>
    </VelorPadded>
    <Spacer.V spacing={7} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  logo: { width: 60, height: 60 },
  names: { flex: 1 },
});
