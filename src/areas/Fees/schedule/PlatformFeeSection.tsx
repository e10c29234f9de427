/*
 * Shows a platform fee as a large value in a bordered box, under a section header that can carry a
 * disclaimer. The box can also hold a link that dispatches navigation to the fees page.
 */
import { StyleSheet, View } from 'react-native';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { useNavigation } from '../../../navigation/hooks';
import { SectionHeader } from './SectionHeader';
import type { FeesScheduleContent } from './types';

/**
 * The content type allows this section to be null, so the caller has to check for it before
 * rendering.
 */
type PlatformFeeSectionProps = NonNullable<FeesScheduleContent['platformFeeSection']>;

export const PlatformFeeSection = ({ title, subtitle, value, valueInfo, disclaimer }: PlatformFeeSectionProps) => {
  const dispatch = useDispatch();
  // On this page the link would open the same page again.
  const isOnFeesPage = useNavigation().state.routeName === 'Fees';
  // Subtitle and value info are left out when null or empty, so they add no gap to the box. The
  // link appears on every route except the one named exactly 'Fees'.
  return (
    <View style={styles.section}>
      <SectionHeader title={title} disclaimer={disclaimer} />
      <Spacer.V spacing={3} />
      <BorderedBox style={styles.box}>
        {Boolean(subtitle) && <VelorText.Caption centered>{subtitle}</VelorText.Caption>}
        <VelorText.Heading3 role="none" centered>
          {value}
        </VelorText.Heading3>
        {Boolean(valueInfo) && <VelorText.Caption centered>{valueInfo}</VelorText.Caption>}
        {!isOnFeesPage && (
          <Buttons.Text text="View Upcoming Updates →" paddingVertical={12} onPress={() => dispatch(goto('Fees'))} />
        )}
      </BorderedBox>
    </View>
  );
};

/**
 * The link has a vertical padding of 12, which together with the 4 below it equals the 16 at the
 * top of the box.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: 20 },
  box: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4, gap: 4 },
});
