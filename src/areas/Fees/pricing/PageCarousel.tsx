/*
 * Shows announcement pages side by side with a row of dots below. The page reached is the only
 * state: TabView reports a swipe through `onIndexChange`, and the new index goes back to TabView
 * and to the dots, so the two can't disagree.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { LabelledImage } from '../../../design/widgets/basics/LabelledImage';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { type TabRoute, TabView } from '../../../design/widgets/tabs/TabView';
import { PricingAnnouncementPage } from './pages/PricingAnnouncementPage';
import type { AnnouncementPage } from './pages/types';

/**
 * Each route carries its page, so renderPage can stay outside the component and remain the same
 * function across renders.
 */
type PageRoute = TabRoute & { page: AnnouncementPage };

const renderPage = ({ route }: { route: PageRoute }) => (
  <ScrollView showsVerticalScrollIndicator={false}>
    <VelorPadded key={route.key} horizontalOnly useFlex={false} style={styles.page}>
      <PricingAnnouncementPage page={route.page} />
    </VelorPadded>
  </ScrollView>
);

/**
 * The last dot has no margin, which would otherwise shift the centred row to the left.
 */
const PagerDot = ({ filled, isLast }: { filled: boolean; isLast: boolean }) => {
  const backgroundColor = useColor(filled ? 'icon.primary' : 'surface.divider');
  return <View style={[styles.dot, { backgroundColor }, !isLast && styles.apart]} />;
};

/**
 * The text counts from one: index 0 of three pages reads 'Page 1 of 3'.
 */
const Pager = ({ index, routes }: { index: number; routes: PageRoute[] }) => (
  <LabelledImage text={`Page ${index + 1} of ${routes.length}`} style={styles.pager}>
    {routes.map((_, dot) => (
      <PagerDot key={dot} filled={dot === index} isLast={dot === routes.length - 1} />
    ))}
  </LabelledImage>
);

/** Pages to swipe through. */
export const PageCarousel = ({ pages }: { pages: readonly AnnouncementPage[] }) => {
  const [reached, setReached] = useState(0);
  // Two pages can have the same title.
  const routes = pages.map((page, position) => ({ key: `${position} ${page.title}`, page }));
  // The list can shrink while `reached` keeps its value: with 4 reached and three pages left, the
  // index becomes 2. `Math.max` keeps it at 0 for an empty list, where the last position would be
  // -1.
  const index = Math.min(reached, Math.max(0, routes.length - 1));
  return (
    <View style={styles.carousel}>
      <TabView navigationState={{ index, routes }} onIndexChange={setReached} renderScene={renderPage} />
      <Pager index={index} routes={routes} />
    </View>
  );
};

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  page: { paddingTop: 20, paddingBottom: 16 },
  pager: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 12 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  apart: { marginRight: 8 },
});
