/*
 * Provides the rows of the hub list that are not holdings: the heading of a strategy, the button
 * below a long group and the end of the list. Heading and button are memoised and take mostly
 * plain values, so they are drawn again only when one of these changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type { StrategyFooter } from './hubList';

/**
 * Changes the first character only: "six" becomes "Six", and the rest keeps its case.
 */
const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const DummyStrategyRow = memo(({ strategyKey }: { strategyKey: string }) => (
  <View style={styles.header}>
    <VelorText.SubtitleTwo role="heading" color="text.secondary" numberOfLines={1}>
      {capitalized(strategyKey)}
    </VelorText.SubtitleTwo>
  </View>
));

/**
 * The callback receives the strategy key, so one function can serve all footers. A new closure for
 * each row would defeat the memo.
 */
type StrategyFooterProps = Omit<StrategyFooter, 'type'> & { onPress: (strategyKey: string) => void };

/**
 * The number is the size of the whole group, not of its hidden part: with six holdings, five of
 * them visible, the button says "View All (6)".
 */
export const StrategyFooterRow = memo(({ strategyKey, isExpanded, totalHoldings, onPress }: StrategyFooterProps) => (
  <>
    <Divider />
    <PressableOpacityV2 pressedOpacity={0.5} onPress={() => onPress(strategyKey)} style={styles.footer}>
      <VelorText.Button centered>{isExpanded ? 'View Less' : `View All (${totalHoldings})`}</VelorText.Button>
    </PressableOpacityV2>
  </>
));

const DISCLAIMER =
  'You have the option to sort the holdings in our equity strategies by performance. Past performance is not indicative of future results. Sorting by performance is not a recommendation or endorsement of any particular holding. It is provided for informational purposes and should not replace professional investment advice. All investments have risks, such as market risk and the risk of loss of principal.';

/**
 * The spacing is rendered in either case; only the disclaimer depends on the flag.
 */
export const HoldingsHubFooterRow = ({ showDisclosures }: { showDisclosures: boolean }) => (
  <>
    <Spacer.V spacing={4} />
    {showDisclosures && (
      <VelorPadded horizontalOnly useFlex={false}>
        <VelorText.Badge color="text.secondary">Disclaimer</VelorText.Badge>
        <Spacer.V spacing={2} />
        <VelorText.Caption>{DISCLAIMER}</VelorText.Caption>
      </VelorPadded>
    )}
    <Spacer.V spacing={8} />
  </>
);

/**
 * The heading sits at the bottom of its fixed height, close to the group it belongs to.
 */
const styles = StyleSheet.create({
  header: { height: 56, justifyContent: 'flex-end', paddingHorizontal: 12, paddingBottom: 12 },
  footer: { height: 56, justifyContent: 'center' },
});
