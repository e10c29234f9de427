/*
 * Lays out the page as a collapsing header, a list of server sections and a floating footer.
 * Header and list share one scroll object: the list receives it whole, the header reads its
 * animated value. The footer reports its measured height back, which sets the free space at the
 * end of the list.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { SectionList } from '../../../sdui/sections/collapsing/SectionList';
import { createSharedScroll } from '../../../sdui/sections/collapsing/sharedScroll';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { AssetClassHeader, type AssetClassScreenData, HEADER_MAX_HEIGHT, TITLE_HEIGHT } from './AssetClassHeader';
import { AssetClassScreenFooter } from './AssetClassScreenFooter';
import { assetClassSections } from './sections/registry';
import type { AssetClassSection } from './sections/types';

/** Space below the last section, with and without a button. */
const SPACE_ABOVE_FOOTER = 20;
/**
 * Lower bound for that space, which also covers a page whose footer renders nothing.
 */
const MIN_SPACE = 100;

/**
 * Memoized on `section` and `isLast`, so a new footer measurement re-renders the body but not
 * sections whose props are unchanged.
 */
const AssetClassScreenSection = memo(({ section, isLast }: { section: AssetClassSection; isLast: boolean }) => (
  <ServerSection
    section={section}
    registry={assetClassSections}
    service="StrategiesAndHoldings"
    shared={{ sectionContainerProps: { isLast } }}
    unknownMessage={`Received unsupported section type: __typename:${section.__typename} id:${section.sectionId}`}
  />
));

const renderSection = (section: AssetClassSection, isLast: boolean) => (
  <AssetClassScreenSection section={section} isLast={isLast} />
);

/**
 * Module-level constants keep the same identity on each render; inline literals would hand the
 * list new props every time.
 */
const noSections: never[] = [];
const ignore = () => {};

type AssetClassBodyProps = { assetType: string; screen: AssetClassScreenData };

export const AssetClassBody = ({ assetType, screen: { header, sections, footer } }: AssetClassBodyProps) => {
  // The initializer runs once per mount, so header and list keep the same scroll object.
  // `AssetClass` remounts this component for another asset type, which starts a fresh one.
  const [scroll] = useState(() => createSharedScroll(TITLE_HEIGHT));
  // Feeds `endSpacing`: a footer 60 high gives max(60 + 20, 100) / 4 = 25, one 120 high gives
  // max(120 + 20, 100) / 4 = 35.
  const [{ height: footerHeight }, measureFooter] = useOnLayoutMeasurements();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  // `HEADER_MAX_HEIGHT` leaves out the safe area, so the top inset is added to it for the list.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <AssetClassHeader assetClassScreenHeader={header} scrollY={scroll.value} />
      <SectionList
        sections={sections ?? noSections}
        renderSection={renderSection}
        onSectionViewed={ignore}
        scroll={scroll}
        headerHeight={HEADER_MAX_HEIGHT + top}
        startSpacing={0}
        endSpacing={Math.max(footerHeight + SPACE_ABOVE_FOOTER, MIN_SPACE) / 4}
      />
      <AssetClassScreenFooter
        assetType={assetType}
        text={footer?.text}
        action={footer?.action}
        onLayout={measureFooter}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
