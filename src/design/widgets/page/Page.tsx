import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';
import { useSyncStatusBarOnNavigationFocus } from '../../foundations/theme/statusBar';
import { ApiAnnouncement, useIsFocused } from '../../ports';
import { VelorBackground } from '../backgrounds/VelorBackground';
import { VelorAvoiding } from './VelorAvoiding';

type PageProps = {
  Header?: ReactNode;
  Background?: ComponentType<{ children?: ReactNode }>;
  Body?: ReactNode;
  /** Below the scrolling content. */
  Footer?: ReactNode;
  noScroll?: boolean;
  fixedHeader?: boolean;
  showAnnouncement?: boolean;
  scrollViewRef?: ComponentProps<typeof ScrollView>['ref'];
  /** Receives the scroll position. */
  scrollY?: Animated.Value;
};

/** Older page layout. */
export const Page = ({
  Header,
  Background = VelorBackground,
  Body,
  Footer,
  noScroll = false,
  fixedHeader = true,
  showAnnouncement = false,
  scrollViewRef,
  scrollY,
}: PageProps) => {
  useSyncStatusBarOnNavigationFocus(useIsFocused());
  const content = (
    <>
      {!fixedHeader && Header}
      {Body}
    </>
  );
  const onScroll =
    scrollY &&
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: hasNativeDriver });
  return (
    <Background>
      {showAnnouncement && <ApiAnnouncement />}
      {fixedHeader && Header}
      <VelorAvoiding.Keyboard>
        {noScroll ? (
          <View style={styles.fill}>{content}</View>
        ) : (
          <Animated.ScrollView
            ref={scrollViewRef}
            onScroll={onScroll}
            scrollEventThrottle={16}
            alwaysBounceVertical={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            {content}
          </Animated.ScrollView>
        )}
        {Footer}
      </VelorAvoiding.Keyboard>
    </Background>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, flexShrink: 0, justifyContent: 'space-between' },
});
