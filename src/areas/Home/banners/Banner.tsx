import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Flex } from '../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';

interface BannerProps {
  text: string;
  title?: string;
  onPress?: () => void;
  variant?: 'warning' | 'info';
  IconLeft?: ReactElement;
  /** Name of the banner in recordings and in its view event. */
  fullstoryElementName?: string;
}

/** Coloured strip across the page. It opens the page where the problem can be solved. */
export const Banner = ({ text, title, onPress, variant = 'info', IconLeft, fullstoryElementName }: BannerProps) => {
  const warning = useColor('states.warning');
  const info = useColor('accent.core', 0.2);
  const strip = (
    <PressableOpacityV2
      onPress={onPress}
      style={[styles.strip, { backgroundColor: variant === 'warning' ? warning : info }]}
    >
      {IconLeft}
      <Flex>
        {title && <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>}
        <VelorText.BodyOne>{text}</VelorText.BodyOne>
      </Flex>
      <VelorIcon.ChevronRight />
    </PressableOpacityV2>
  );
  if (!fullstoryElementName) return strip;
  return (
    <FullStoryView name={fullstoryElementName} trackRendered>
      {strip}
    </FullStoryView>
  );
};

export const WarningBanner = (props: Omit<BannerProps, 'variant' | 'IconLeft'>) => (
  <Banner {...props} variant="warning" IconLeft={<VelorIcon.AlertTriangle colorSetting="text.primary" />} />
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
});
