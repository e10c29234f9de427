import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { ListItemIcon } from '../../../../design/widgets/list/cellParts';
import { useInert } from '../../../../platform/inert';

type GiftSectionProps = { title: string; count: number; children: ReactNode };

/** Collapsible section, initially open if it has content. */
export const GiftSection = ({ title, count, children }: GiftSectionProps) => {
  const trackEvent = useTrackEvent();
  const [isOpen, setIsOpen] = useState(count > 0);
  const [{ height }, onLayout] = useOnLayoutMeasurements();
  const toggle = () => {
    void trackEvent('gifts-carousel-toggled', { type: title });
    setIsOpen(!isOpen);
  };
  const heading = (
    <View style={styles.heading}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      <VelorText.SubtitleTwo color="text.secondary">{count}</VelorText.SubtitleTwo>
    </View>
  );
  return (
    <View>
      {count > 0 ? (
        <PressableOpacityV2 aria-expanded={isOpen} onPress={toggle} style={styles.header}>
          {heading}
          <ListItemIcon direction={isOpen ? 'up' : 'down'} />
        </PressableOpacityV2>
      ) : (
        <View style={styles.header}>{heading}</View>
      )}
      <Animations.Height
        {...useInert(!isOpen)}
        animate={!isOpen}
        fromValue={height}
        toValue={0}
        disableZeroHeights
        style={[styles.body, !isOpen && height === 0 && styles.closed]}
      >
        <View onLayout={onLayout}>{children}</View>
      </Animations.Height>
    </View>
  );
};

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: 20,
  },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  body: { overflow: 'hidden' },
  closed: { height: 0 },
});
