import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Spacer } from '../../foundations/layout/Spacer';
import { touches } from '../../foundations/layout/touches';
import { useBottomSpace } from '../../foundations/layout/useBottomSpace';
import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import { TranslatingContainer } from '../animations/TranslatingContainer';
import { VelorPadded } from '../basics/VelorPadded';

export const FloatingFooterTopSpacer = () => <Spacer.V spacing={4} />;

export const FloatingFooterBottomSpacer = () => (
  <View style={{ width: '100%', height: useBottomSpace(12) - useSafeAreaInsets().bottom }} />
);

type FloatingFooterProps = {
  children?: ReactNode;
  /** Slides in on first render. */
  animate?: boolean;
  showDivider?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** Footer on top of a page, whose content scrolls behind it. */
export const FloatingFooter = ({ children, animate = true, showDivider = true, onLayout }: FloatingFooterProps) => {
  const { height } = useWindowDimensions();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  if (!children) return null;
  return (
    <View style={[StyleSheet.absoluteFill, touches.content]}>
      <TranslatingContainer
        animate
        instant={!animate}
        fromValue={height}
        toValue={0}
        style={[StyleSheet.absoluteFill, touches.content]}
      >
        <View onLayout={onLayout} style={[styles.box, touches.content, { backgroundColor }]}>
          <SafeAreaView edges={['bottom', 'left', 'right']} style={[styles.content, touches.content]}>
            {showDivider && <Spacer.V spacing={0.25} variant="divider" />}
            <FloatingFooterTopSpacer />
            <VelorPadded horizontalOnly useFlex={false}>
              {children}
            </VelorPadded>
            <FloatingFooterBottomSpacer />
          </SafeAreaView>
        </View>
      </TranslatingContainer>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { position: 'absolute', bottom: 0, width: '100%' },
  content: { justifyContent: 'flex-end' },
});
