/*
 * Shows the latest trades as a timeline, one row per trade with a date, a dot and the holding.
 * RecentTrades reads the fragment and fades the rows in one after another once animate has been
 * true. TradeRow decides whether its trade can be opened, and HoldingDisplayRow shows a chevron
 * only when it is given a handler. A tap is tracked and then leads to the holding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../../core/analytics/facade';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { Animations } from '../../../../design/widgets/animations/Animations';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import type { ManagedStocksOfferingScreenData_RecentTradesSectionFragment } from '../../../../graphql/generated/typed/graphql';
import { useGoToHolding } from '../../../Holdings/shared/useGoToHolding';

const ManagedStocksOfferingScreenData_RecentTradesSection = graphql(`
  fragment ManagedStocksOfferingScreenData_RecentTradesSection on RecentTradesSection {
    title
    body
    recentTrades {
      strategyDisplayName
      holdingDisplayName
      holdingInfoId
      holdingTicker
      strategyKey
      tradeAction
      tradeDescription
      prettyTradeDate
    }
  }
`);

type Trade = NonNullable<ManagedStocksOfferingScreenData_RecentTradesSectionFragment['recentTrades']>[number];

/**
 * Added delay per row: the first trade starts at 0, the third at 600.
 */
const INTERVAL = 300;

type HoldingDisplayRowProps = Pick<Trade, 'tradeAction' | 'tradeDescription'> & { onPress?: () => void };

/**
 * Empty or null parts are dropped before joining, so a lone action has no trailing space. The hit
 * slop widens the touch area beyond the small text.
 */
const HoldingDisplayRow = ({ tradeAction, tradeDescription, onPress }: HoldingDisplayRowProps) => (
  <PressableOpacityV2 role="button" onPress={onPress} hitSlop={12} style={styles.action}>
    <VelorText.Caption>{[tradeAction, tradeDescription].filter(Boolean).join(' ')}</VelorText.Caption>
    {onPress && (
      <>
        <Spacer.H spacing={1} />
        <VelorIcon.ChevronRight width={8} height={8} colorSetting="icon.secondary" />
      </>
    )}
  </PressableOpacityV2>
);

const TradeRow = ({ trade, isLast }: { trade: Trade; isLast: boolean }) => {
  const trackEvent = useTrackEvent();
  const { goToHolding } = useGoToHolding();
  const ink = useLightOrDark('black', 'white');
  const { prettyTradeDate, holdingDisplayName, holdingInfoId, holdingTicker, strategyKey } = trade;
  // Takes the id as an argument because the check for a missing holdingInfoId happens at the call,
  // which gives the inner function a plain string.
  const open = (id: string) => () => {
    // Not awaited, so that navigation does not wait for the tracking.
    void trackEvent('recent-trade--tap', { component_id: holdingTicker, strategyKey });
    goToHolding({ holdingInfoId: id });
  };
  return (
    <View style={styles.trade}>
      <VelorText.Caption style={styles.date}>{prettyTradeDate}</VelorText.Caption>
      <View style={styles.timeline}>
        <View style={[styles.dot, { backgroundColor: ink }]} />
        {!isLast && <View style={[styles.line, { backgroundColor: ink }]} />}
      </View>
      <View style={styles.texts}>
        <VelorText.SubtitleTwo>{holdingDisplayName}</VelorText.SubtitleTwo>
        <HoldingDisplayRow {...trade} onPress={holdingInfoId ? open(holdingInfoId) : undefined} />
      </View>
    </View>
  );
};

type RecentTradesProps = {
  recentTradesSectionFragment: FragmentType<typeof ManagedStocksOfferingScreenData_RecentTradesSection>;
  /** Once true, the trades appear one by one and stay visible. */
  animate: boolean;
};

/** Latest trades of the offering's strategies. */
export const RecentTrades = ({ recentTradesSectionFragment, animate }: RecentTradesProps) => {
  const { title, body, recentTrades } = getFragmentData(
    ManagedStocksOfferingScreenData_RecentTradesSection,
    recentTradesSectionFragment,
  );
  // Starts from animate, so show is already true if the trades are near on the first render.
  const [show, setShow] = useState(animate);
  // Setting state during render makes React render again right away with the new value. The check
  // of show prevents a loop, and nothing sets it back, so the trades stay when animate turns
  // false.
  if (animate && !show) setShow(true);
  // A null list leaves the title and body without rows.
  const trades = recentTrades ?? [];
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.Heading1 centered>{title}</VelorText.Heading1>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne centered>{body}</VelorText.BodyOne>
      <Spacer.V spacing={15} />
      {trades.map((trade, index) => (
        <Animations.FadeIn key={index} show={show} delay={index * INTERVAL}>
          <TradeRow trade={trade} isLast={index === trades.length - 1} />
        </Animations.FadeIn>
      ))}
    </VelorPadded>
  );
};

const DOT_SIZE = 7;

/**
 * The timeline stretches to the row's height, and the line fills what the dot leaves. The margins
 * of 6 and -6 shift it down as a whole, so the line runs past the end of the row to the next dot,
 * which also starts 6 below the top of its row.
 */
const styles = StyleSheet.create({
  trade: { minHeight: 72, flexDirection: 'row', paddingHorizontal: 12 },
  date: { width: 108 },
  timeline: { width: DOT_SIZE, marginLeft: 14, marginRight: 8, marginTop: 6, marginBottom: -6, alignItems: 'center' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
  line: { flex: 1, width: 1 },
  texts: { flex: 1, paddingBottom: 28 },
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 2 },
});
