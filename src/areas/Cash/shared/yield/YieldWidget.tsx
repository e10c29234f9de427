import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { type MoreInfo, YieldboxDrawer } from '../moreInfo/YieldboxDrawer';
import { AnimatingAmountText } from './AnimatingAmountText';
import { PulsingOrb } from './PulsingOrb';

type YieldWidgetProps = {
  yieldValue?: string | null;
  subtitle: string;
  /** Explanation that a press opens. */
  moreInfo?: MoreInfo | null;
  includeShield?: boolean;
  size?: number;
  height?: number;
};

/** Current yield of cash, centred on the page. */
export const YieldWidget = ({
  yieldValue,
  subtitle,
  moreInfo,
  includeShield = false,
  size,
  height,
}: YieldWidgetProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const orb = (
    <PulsingOrb size={size} height={height}>
      <AnimatingAmountText>{yieldValue || '--%'}</AnimatingAmountText>
      <Spacer.V spacing={1} />
      <VelorText.BodyTwo color="text.onCash" centered style={styles.label}>
        {subtitle}
      </VelorText.BodyTwo>
      {includeShield && (
        <View style={styles.shield}>
          <VelorIcon.AccentShieldCheck />
        </View>
      )}
    </PulsingOrb>
  );
  if (!moreInfo) return <View style={styles.widget}>{orb}</View>;
  return (
    <>
      <PressableOpacityV2 onPress={() => setIsOpen(true)} style={styles.widget}>
        {orb}
      </PressableOpacityV2>
      <YieldboxDrawer drawerInfo={isOpen ? moreInfo : null} onDismiss={() => setIsOpen(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  widget: { alignItems: 'center', width: '100%' },
  // Fits inside the disc, which narrows below its middle.
  label: { maxWidth: '52%' },
  shield: { position: 'absolute', bottom: 20 },
});
