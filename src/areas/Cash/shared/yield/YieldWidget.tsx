import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { AnimatingAmountText } from './AnimatingAmountText';
import { PulsingOrb } from './PulsingOrb';

type YieldWidgetProps = {
  yieldValue?: string | null;
  subtitle: string;
  includeShield?: boolean;
  size?: number;
  height?: number;
};

/** The yield that cash earns, in the middle of the page. */
export const YieldWidget = ({ yieldValue, subtitle, includeShield = false, size, height }: YieldWidgetProps) => (
  <View style={styles.widget}>
    <PulsingOrb size={size} height={height}>
      <AnimatingAmountText>{yieldValue || '--%'}</AnimatingAmountText>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.onCash">{subtitle}</VelorText.BodyTwo>
      {includeShield && (
        <View style={styles.shield}>
          <VelorIcon.AccentShieldCheck />
        </View>
      )}
    </PulsingOrb>
  </View>
);

const styles = StyleSheet.create({
  widget: { alignItems: 'center', width: '100%' },
  shield: { position: 'absolute', bottom: 20 },
});
