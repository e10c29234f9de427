import { type ComponentProps, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RouteParams } from '../../../core/navigation/routes';
import { useDispatch } from '../../../core/store/hooks';
import { SectionSeparatorContainer } from '../../../design/foundations/layout/SectionSeparator';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { CollapsingHeader } from '../../../sdui/sections/collapsing/CollapsingHeader';
import { SectionList } from '../../../sdui/sections/collapsing/SectionList';
import { createSharedScroll } from '../../../sdui/sections/collapsing/sharedScroll';
import { ServerSection } from '../../../sdui/sections/ServerSection';
import { trackStrategyViewStrategyScreenSection } from '../../Strategy/shared/trackers';
import { CashScreenFooter } from './CashScreenFooter';
import { HEADER_MAX_HEIGHT } from './CashScreenLoader';
import { type CashScreenData, type CashSection, cashSections, isSupported } from './sections/registry';

const renderSection = (section: CashSection, isLast: boolean) => (
  <SectionSeparatorContainer isLast={isLast}>
    <ServerSection section={section} registry={cashSections} feature="CashScreen" />
  </SectionSeparatorContainer>
);

type CashScreenBodyProps = {
  uiCashScreen: CashScreenData;
  sectionIdParam?: string;
  /** Shown at the right of the header. */
  CTA?: ComponentProps<typeof CollapsingHeader>['CTA'];
} & Pick<RouteParams['Strategy/CashV2'], 'ctaOverride' | 'previewOnly'>;

export const CashScreenBody = ({
  uiCashScreen: { header, alertCallout, sections, footerCTA },
  sectionIdParam,
  CTA,
  ctaOverride,
  previewOnly = false,
}: CashScreenBodyProps) => {
  const dispatch = useDispatch();
  const { top } = useSafeAreaInsets();
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const [scroll] = useState(() => createSharedScroll());
  const supported = useMemo(() => (sections ?? []).filter(isSupported), [sections]);
  const trackSection = useCallback(
    (componentId: string) => void dispatch(trackStrategyViewStrategyScreenSection({ componentId })),
    [dispatch],
  );
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <CollapsingHeader
        title={header?.strategyDisplayName}
        organisation={header?.organizationDisplayName}
        gradient={header?.gradient}
        image={header?.headerBackgroundImage}
        scrollY={scroll.value}
        titleStyle="heading-3"
        collapsedTitleStyle="subtitle-1"
        CTA={previewOnly ? undefined : CTA}
      />
      <SectionList
        sections={supported}
        renderSection={renderSection}
        onSectionViewed={trackSection}
        alertCallout={alertCallout}
        scroll={scroll}
        headerHeight={HEADER_MAX_HEIGHT + top}
        targetSectionId={sectionIdParam}
      />
      {footerCTA && !previewOnly && <CashScreenFooter text={footerCTA.text ?? ''} ctaOverride={ctaOverride} />}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
