import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';

type GiftScreenHeaderProps = {
  title?: string;
  disableBack?: boolean;
  /** Replaces the back arrow. */
  BackButton?: ReactNode;
};

export const GiftScreenHeader = ({ title, disableBack = false, BackButton }: GiftScreenHeaderProps) => (
  <View style={styles.header}>
    {BackButton ?? <Buttons.BackArrow active={!disableBack} color="featurePill.text" />}
    {title ? <VelorText.Heading3>{title}</VelorText.Heading3> : null}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 18, paddingRight: 20, gap: 12 },
});
