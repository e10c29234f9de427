/*
 * Shows the reserve as a row with a logo, two texts and a value, all taken from the section as
 * they are. Pressing the row opens a drawer that explains it, and the drawer's FAQ link closes it
 * and navigates to the fee questions. Whether the drawer is open is the only state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import type { UiStrategySectionCashReserveFieldsFragment } from '../../../graphql/generated/operations';
import { HoldingLogoAsset } from '../../Holdings/shared/HoldingLogoAsset';
import { CashReserveForFeesInfoDrawer } from '../shared/holdings/CashReserveForFeesInfoDrawer';
import SectionTitleRow from '../shared/SectionTitleRow';

type CashReserveProps = { section: UiStrategySectionCashReserveFieldsFragment };

/** Cash that an account reserves for fees. */
export const UiStrategySectionCashReserve = ({ section }: CashReserveProps) => {
  // Despite their names, title heads the whole section and sectionTitle is the first text inside
  // the row.
  const { title, sectionTitle, apyInfo, cashValue, imageAsset } = section;
  const dispatch = useDispatch();
  const [isExplained, setExplained] = useState(false);
  // Closes the drawer before navigating; otherwise it would still be open on return if this screen
  // stays mounted underneath.
  const viewFees = () => {
    setExplained(false);
    dispatch(goto('FundingV3/FeeExplainer/FAQ'));
  };
  return (
    <>
      <SectionTitleRow title={title} />
      <PressableOpacityV2 onPress={() => setExplained(true)} style={styles.row}>
        <HoldingLogoAsset imageAsset={imageAsset} containerStyle={styles.logo} />
        <View style={styles.texts}>
          <VelorText.SubtitleOne numberOfLines={1}>{sectionTitle}</VelorText.SubtitleOne>
          <VelorText.Caption>{apyInfo}</VelorText.Caption>
        </View>
        <VelorText.BodyOne style={styles.value}>{cashValue}</VelorText.BodyOne>
      </PressableOpacityV2>
      <CashReserveForFeesInfoDrawer
        show={isExplained}
        onDismiss={() => setExplained(false)}
        onClickViewFaq={viewFees}
      />
    </>
  );
};

/**
 * The texts take the remaining width and the value does not shrink, so a long title is cut to its
 * single line before the amount gives way.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, margin: 20 },
  logo: { width: 48, height: 48 },
  texts: { flex: 1 },
  value: { flexShrink: 0 },
});
