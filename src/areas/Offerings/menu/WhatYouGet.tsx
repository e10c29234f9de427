/*
 * Lists the strategies of an offering as cards with an optional performance pill, followed by a
 * footnote link and a call to action. A card leads to its strategy's screen, the footnote opens
 * the performance drawer held in local state, and the call to action is left to the parent's
 * callback. The asterisk that ends each performance text refers to that footnote. The section's
 * fragment includes the drawer's own fragment, so the same object serves both.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { numberFormat } from '../../../core/format/numberFormat';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useLightOrDark } from '../../../design/foundations/theme/colors';
import { RemoteSvg } from '../../../design/server/RemoteSvg';
import { useGetAssetUriFromFieldsFragment } from '../../../design/server/SduiImage';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { Buttons } from '../../../design/widgets/buttons/older/Buttons';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import type { OfferingScreenData_WhatYouGetSectionFragment } from '../../../graphql/generated/typed/graphql';
import { useGoToStrategyScreen } from '../../Funding/shared/useGoToStrategyScreen';
import { PERFORMANCE } from './colors.data';
import { PerformanceExplainerDrawer } from './drawers/PerformanceExplainerDrawer';
import { FootnoteLink } from './Footnote';

/**
 * disclosureCopy is selected here as well as the drawer's fragment, because masking hides the
 * drawer's fields from this component's types. Spreading that fragment is what lets the section be
 * passed to the drawer as its data.
 */
const OfferingScreenData_WhatYouGetSection = graphql(`
  fragment OfferingScreenData_WhatYouGetSection on WhatYouGetSection {
    title
    ctaText
    menuStrategyOfferings {
      strategyDisplayName
      mandate
      strategyKey
      strategyIcon {
        ...ImageAssetFields_Fragment
      }
      performancePercent
      performancePeriod
    }
    ...WhatYouGetData_PerformanceDisclosureConfig
    performanceDisclosureConfig {
      disclosureCopy
    }
  }
`);

/**
 * One entry of the list, with the list's own null or undefined removed first.
 */
type Offered = NonNullable<OfferingScreenData_WhatYouGetSectionFragment['menuStrategyOfferings']>[number];

/**
 * The leading space is part of each suffix, so a period that isn't listed adds neither text nor a
 * stray gap.
 */
const PERIODS: Record<string, string> = { ONE_YEAR_CUMULATIVE: ' 1Y', ANNUALIZED_HISTORICAL: ' ann.' };

/** Formats performance as "↑ 12.34% 1Y*". Empty without figures. */
export const performanceText = ({
  performancePercent,
  performancePeriod,
}: Pick<Offered, 'performancePercent' | 'performancePeriod'>) => {
  // Zero is falsy too, so a performance of exactly 0 gives no text and no pill. The arrow below
  // therefore has to tell apart just positive and negative values.
  if (!performancePercent || !performancePeriod) return undefined;
  const arrow = performancePercent > 0 ? '↑' : '↓';
  // The arrow carries the sign, so the number is formatted without it. For -0.05 and
  // ANNUALIZED_HISTORICAL the result is "↓ ", the formatted 0.05, " ann." and "*".
  const change = numberFormat.formatAsPercent(Math.abs(performancePercent), 2, false);
  return `${arrow} ${change}${PERIODS[performancePeriod] ?? ''}*`;
};

const WhatYouGetItem = ({ offered }: { offered: Offered }) => {
  const trackEvent = useTrackEvent();
  const { goToStrategyScreen } = useGoToStrategyScreen();
  const borderColor = useColor('surface.divider');
  const iconColor = useLightOrDark('black', 'white');
  const colors = useLightOrDark(PERFORMANCE.light, PERFORMANCE.dark);
  // A window 428 wide counts as narrow and gets a padding of 14; from 429 on it is 16.
  const isNarrow = useWindowDimensions().width < 429;
  // The hook returns a function, which is called at once with the masked icon. Without a resulting
  // URI the icon's box stays empty but keeps its width, so the names line up across cards.
  const icon = useGetAssetUriFromFieldsFragment()(offered.strategyIcon);
  const { strategyDisplayName, mandate, strategyKey } = offered;
  const performance = performanceText(offered);
  const open = () => {
    // A strategy without a key still shows its card, but a tap neither tracks nor navigates.
    if (!strategyKey) return;
    void trackEvent('strategy--tap', { strategyKey, entryPoint: 'velor_menu' });
    void goToStrategyScreen({ strategyKey, previewOnly: true });
  };
  return (
    <PressableOpacityV2
      role="button"
      onPress={open}
      style={[styles.card, { borderColor, paddingHorizontal: isNarrow ? 14 : 16 }]}
    >
      <View style={styles.icon}>{icon && <RemoteSvg uri={icon} width={24} height={24} fill={iconColor} />}</View>
      <View style={styles.names}>
        <VelorText.SubtitleTwo numberOfLines={3}>{strategyDisplayName}</VelorText.SubtitleTwo>
        <VelorText.Caption numberOfLines={2}>{mandate}</VelorText.Caption>
      </View>
      {performance && (
        <View style={[styles.performance, { backgroundColor: colors.ground }]}>
          <VelorText.Badge overrideColor={colors.text} style={styles.figure}>
            {performance}
          </VelorText.Badge>
        </View>
      )}
    </PressableOpacityV2>
  );
};

type WhatYouGetProps = {
  whatYouGetFragment: FragmentType<typeof OfferingScreenData_WhatYouGetSection>;
  /**
   * Called after the tap on the call to action has been sent to tracking; the parent decides what
   * opens.
   */
  onClickCTA: () => void;
};

/** Strategies of an offering. */
export const WhatYouGet = ({ whatYouGetFragment, onClickCTA }: WhatYouGetProps) => {
  const trackEvent = useTrackEvent();
  // Set by the footnote link and cleared by the drawer's onDismiss. The drawer stays in the tree
  // while closed, and without disclosure copy there is no link to open it.
  const [isOpen, setOpen] = useState(false);
  const section = getFragmentData(OfferingScreenData_WhatYouGetSection, whatYouGetFragment);
  const { title, ctaText, menuStrategyOfferings, performanceDisclosureConfig } = section;
  const showAllocation = () => {
    void trackEvent('personalized-allocation--tap', { component_id: 'managed-stocks-screen' });
    onClickCTA();
  };
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.Heading2 centered>{title}</VelorText.Heading2>
      {menuStrategyOfferings?.map((offered, index) => (
        <WhatYouGetItem key={index} offered={offered} />
      ))}
      {performanceDisclosureConfig?.disclosureCopy ? (
        <FootnoteLink prefix="*" text={performanceDisclosureConfig.disclosureCopy} onPress={() => setOpen(true)} />
      ) : null}
      {ctaText ? (
        <View style={styles.link}>
          <Buttons.CTAText text={ctaText} onPress={showAllocation} />
        </View>
      ) : null}
      <PerformanceExplainerDrawer data={section} isDrawerOpen={isOpen} onDismiss={() => setOpen(false)} />
    </VelorPadded>
  );
};

/**
 * The card has a minimum height, not a fixed one, so that a name of three lines and a mandate of
 * two can make it grow.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 79,
    marginTop: 20,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  icon: { width: 24, height: 24 },
  names: { flex: 1, marginHorizontal: 12 },
  performance: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4 },
  figure: { fontVariant: ['tabular-nums'] },
  link: { alignSelf: 'center', marginTop: 24 },
});
