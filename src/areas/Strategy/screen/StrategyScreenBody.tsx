import { type PropsWithChildren, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RouteParams } from '../../../core/navigation/routes';
import { throwErrorSafe } from '../../../core/reporting/errors';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { SectionListLoader } from '../../../design/widgets/loading/SectionListLoader';
import { TabView } from '../../../design/widgets/tabs/TabView';
import { createSharedScroll } from '../../../sdui/sections/collapsing/sharedScroll';
import type { HandleUiAction } from '../../../sdui/uiAction/types';
import { SduiUiActionProvider, useHandleUiAction } from '../../../sdui/uiAction/uiAction';
import { whenSettled } from '../../../utils/whenIdle';
import { ChartScrubbingContext } from '../../Performance/shared/performance/ChartScrubbingContext';
import { ClippyEntrypointClearance } from './ClippyEntrypoint';
import { HEADER_MAX_HEIGHT, StrategyHeader } from './StrategyHeader';
import { GUIDANCE_SPACING, StrategyScreenFooter } from './StrategyScreenFooter';
import { StrategyScreenSectionListMemo } from './StrategyScreenSectionList';
import type { StrategyScreenData } from './types';
import { useTabState } from './useTabState';

type StrategyScreenBodyProps = {
  strategyKey: string;
  uiStrategyScreen: StrategyScreenData;
  routeParamTab?: string;
  routeSectionIdParam?: string;
  /** Key of the tab that was selected before the page remounted. */
  chosenTab?: string;
  onChooseTab: (sectionGroupId: string) => void;
} & Pick<RouteParams['Strategy'], 'ctaOverride' | 'previewOnly'>;

/** Renders a hidden tab only once the app is idle. */
const RenderedLater = ({ isNeeded, children }: PropsWithChildren<{ isNeeded: boolean }>) => {
  const [isRendered, setRendered] = useState(isNeeded);
  if (isNeeded && !isRendered) setRendered(true);
  useEffect(() => (isRendered ? undefined : whenSettled(() => setRendered(true))), [isRendered]);
  const { top } = useSafeAreaInsets();
  if (isRendered) return children;
  return (
    <View style={{ paddingTop: HEADER_MAX_HEIGHT + top }}>
      <SectionListLoader />
    </View>
  );
};

export const StrategyScreenBody = ({
  strategyKey,
  uiStrategyScreen: { header, alertCallout, sectionGroups, footerCTA },
  routeParamTab,
  routeSectionIdParam,
  chosenTab,
  onChooseTab,
  ctaOverride,
  previewOnly = false,
}: StrategyScreenBodyProps) => {
  const routes = useMemo(
    () => (sectionGroups ?? []).map(({ sectionGroupId, title }) => ({ key: sectionGroupId ?? '', title: title ?? '' })),
    [sectionGroups],
  );
  const requestedIndex = routes.findIndex(({ key }) => key === routeParamTab);
  const { tabState, setTabIndex } = useTabState(
    { routes, index: Math.max(requestedIndex, 0), targetSectionId: routeSectionIdParam },
    chosenTab,
  );
  const chooseTab = useCallback(
    (index: number, sectionId?: string | null) => {
      setTabIndex(index, sectionId);
      onChooseTab(tabState.routes[index]!.key);
    },
    [setTabIndex, onChooseTab, tabState.routes],
  );
  const [isScrubbing, setScrubbing] = useState(false);
  const [scroll] = useState(() => createSharedScroll());
  const backgroundColor = useColorSetting_DEPRECATED('background');

  const handleOtherAction = useHandleUiAction();
  const handleUiAction = useCallback<HandleUiAction>(
    (action, ...rest) => {
      if (action?.__typename !== 'NavigateToSectionGroupStrategyScreenUiAction')
        return handleOtherAction(action, ...rest);
      const { sectionGroupId, sectionId } = action;
      const index = tabState.routes.findIndex(({ key }) => key === sectionGroupId);
      if (index < 0) throwErrorSafe(new Error(`Cannot switch to tab ${String(sectionGroupId)}. Tab does not exist`));
      else chooseTab(index, sectionId);
      return undefined;
    },
    [handleOtherAction, tabState.routes, chooseTab],
  );

  const headerProps = { strategyScreenHeader: header, scrollY: scroll.value };
  const shown = tabState.routes[tabState.index]?.key;
  return (
    <SduiUiActionProvider handleUiAction={handleUiAction}>
      <ChartScrubbingContext value={setScrubbing}>
        <View style={[styles.page, { backgroundColor }]}>
          {routes.length ? (
            <TabView
              navigationState={tabState}
              onIndexChange={chooseTab}
              swipeEnabled={!isScrubbing}
              renderTabBar={(tabBar) => <StrategyHeader {...headerProps} tabBarProps={tabBar} />}
              renderScene={({ route: { key } }) => {
                const isActive = key === shown;
                return (
                  <RenderedLater isNeeded={isActive}>
                    <StrategyScreenSectionListMemo
                      sections={
                        sectionGroups?.find(({ sectionGroupId }) => sectionGroupId === key)?.sections ?? noSections
                      }
                      sectionGroupAlertCallout={alertCallout}
                      sectionGroupId={key}
                      isActive={isActive}
                      isScrubbingChart={isActive && isScrubbing}
                      targetSectionId={tabState.targetSectionId}
                      scroll={scroll}
                    />
                  </RenderedLater>
                );
              }}
            />
          ) : (
            <StrategyHeader {...headerProps} />
          )}
          {footerCTA?.clippy && !previewOnly && <ClippyEntrypointClearance vSpacing={GUIDANCE_SPACING} />}
          {footerCTA && !previewOnly && (
            <StrategyScreenFooter strategyKey={strategyKey} ctaOverride={ctaOverride} {...footerCTA} />
          )}
        </View>
      </ChartScrubbingContext>
    </SduiUiActionProvider>
  );
};

const noSections: never[] = [];

const styles = StyleSheet.create({ page: { flex: 1 } });
