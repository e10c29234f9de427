/*
 * Lays out the platform fee summary from content that is already loaded: a title bar, a scrolling
 * body with the table, a footer and an explanation drawer. The drawer's state is held here,
 * because the table's heading opens it while the drawer itself closes it. The title appears both
 * in the bar and in the body, and the scroll position links the two.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { PageContainer } from '../../../design/widgets/page/PageContainer';
import type { PlatformFeesContentQuery } from '../../../graphql/generated/operations';
import { useGoBack } from '../../../navigation/hooks';
import { TitleBar } from '../widgets/TitleBar';
import { useDrawerState } from '../widgets/useDrawerState';
import { useTitleVisibility } from '../widgets/useTitleVisibility';
import { PlatformFeesInfoDrawer } from './PlatformFeesInfoDrawer';
import { StrategyPlatformFeesTable } from './StrategyPlatformFeesTable';

/**
 * The query's field without null. The table and the drawer take their prop types from it by
 * indexed access, so a change in the generated query type reaches them too.
 */
export type PlatformFeesContent = NonNullable<PlatformFeesContentQuery['platformFeesContent']>;

/**
 * Placed after the ScrollView, not inside it, so it stays visible while the table scrolls.
 */
const StickyFooter = ({ caption, title }: NonNullable<PlatformFeesContent['footer']>) => (
  <View style={[styles.footer, { borderColor: useColor('surface.divider') }]}>
    <VelorText.Caption centered>{caption}</VelorText.Caption>
    <VelorText.Heading2 centered>{title}</VelorText.Heading2>
  </View>
);

/** The platform fee, strategy by strategy. */
export const PlatformFeeSummaryScreen = ({
  title,
  subtitle,
  strategyPlatformFees,
  platformFeesInfo,
  footer,
}: PlatformFeesContent) => {
  const track = useTrackEvent();
  const goBack = useGoBack();
  // These three belong together: the heading in the body reports its layout, the ScrollView its
  // movement, and the bar receives `hideTitle`. Leaving out either handler would deprive the hook
  // of its input.
  const { hideTitle, onTitleLayout, onScroll } = useTitleVisibility();
  // Tracking is attached to the drawer's state, not to single buttons, and isn't awaited, so it
  // can't hold up opening or closing.
  const info = useDrawerState({
    onOpen: () => void track('tapped-advisory-fee-tooltip'),
    onClose: () => void track('tapped-advisory-fee-close'),
  });
  // Table, footer and drawer are each left out when the service sends nothing for them. A throttle
  // of 16 ms lets scroll events through about once per frame at 60 frames a second.
  return (
    <PageContainer name="FundingV3/FeeExplainer/PlatformFeesSummary">
      <VelorBackground>
        <TitleBar title={title} hideTitle={hideTitle} onClose={goBack} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
          scrollEventThrottle={16}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <View onLayout={onTitleLayout} style={styles.title}>
            <VelorText.Heading2>{title}</VelorText.Heading2>
          </View>
          <VelorText.BodyTwo color="text.secondary">{subtitle}</VelorText.BodyTwo>
          <Spacer.V spacing={8} />
          {strategyPlatformFees && <StrategyPlatformFeesTable {...strategyPlatformFees} onInfo={info.open} />}
        </ScrollView>
        {footer && <StickyFooter {...footer} />}
        {platformFeesInfo && <PlatformFeesInfoDrawer {...platformFeesInfo} show={info.isOpen} onDismiss={info.close} />}
      </VelorBackground>
    </PageContainer>
  );
};

/**
 * `flex: 1` gives the scrolling part the height that is left, which pushes the footer to the
 * bottom even when the table is short.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  title: { paddingTop: 8, paddingBottom: 8 },
  footer: { borderTopWidth: 1, paddingHorizontal: 20, paddingVertical: 16, gap: 4 },
});
