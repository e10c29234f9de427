import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { useColor } from '../../../../design/foundations/theme/colors';
import { AppBar } from '../../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import type { FaqItems } from '../types';
import { NeedHelpDrawerHome } from './NeedHelpDrawerHome';

type HomeScreenAppBarProps = { showDivider: boolean; faqItems: FaqItems };

export const HomeScreenAppBar = ({ showDivider, faqItems }: HomeScreenAppBarProps) => {
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const trackEvent = useTrackEvent();
  const backgroundColor = useColor('surface.divider');
  const openHelp = () => {
    void trackEvent('needhelp_header');
    setIsHelpOpen(true);
  };
  return (
    <View style={styles.bar}>
      <VelorPadded horizontalOnly useFlex={false}>
        <AppBar.LogoRow Button={<AppBar.CTA text="View FAQ" onPress={openHelp} />} />
      </VelorPadded>
      {showDivider && <View testID="divider" style={[styles.divider, { backgroundColor }]} />}
      <NeedHelpDrawerHome
        show={isHelpOpen}
        onDismiss={() => setIsHelpOpen(false)}
        title="Need Help?"
        faqItems={faqItems}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  divider: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 1 },
});
