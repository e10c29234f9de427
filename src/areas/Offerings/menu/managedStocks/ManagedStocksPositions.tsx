/*
 * Shows a window of holding cards that move upward row by row, below a title and body and above a
 * footnote. ManagedStocksPositions reads its fragment and renders MovingRows only when there is at
 * least one holding. MovingRows puts the cards in one tall column and shifts that column with the
 * motion from getRowMotion, while the window clips what lies outside. The row style and the motion
 * share ROW_HEIGHT, so that each stop lines up with a card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';

import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor, useLightOrDark } from '../../../../design/foundations/theme/colors';
import { useMotion } from '../../../../design/widgets/animations/useMotion';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import type { ManagedStocksOfferingScreenData_HoldingsSectionFragment } from '../../../../graphql/generated/typed/graphql';
import { useNavigationFocus } from '../../../../navigation/hooks';
import { HoldingLogoAsset } from '../../../Holdings/shared/HoldingLogoAsset';
import { EDGE_FADES } from '../colors.data';
import { DisclosureFootnote } from '../Footnote';
import { getRowMotion, ROW_HEIGHT } from './rowMotion';
import { YTDPerformancePill } from './YTDPerformancePill';

/**
 * The screen spreads this fragment by name in its own fragment, so a rename has to be made there
 * and in the generated types too.
 */
const ManagedStocksOfferingScreenData_HoldingsSection = graphql(`
  fragment ManagedStocksOfferingScreenData_HoldingsSection on HoldingsSection {
    title
    body
    holdings {
      displayName
      subtitle
      imageAsset {
        ...ImageAssetFields_Fragment
      }
      ytdPerformance
    }
    disclosure {
      disclosureCopy
      title
      body
    }
  }
`);

type Position = NonNullable<ManagedStocksOfferingScreenData_HoldingsSectionFragment['holdings']>[number];

/**
 * Height of the clipped window. With rows of 75 it holds four at rest, and VISIBLE_ROWS becomes
 * 300 / 75 + 1 = 5.
 */
const WINDOW = 300;
/** Number of rows visible at once, including the one that is moving out. */
const VISIBLE_ROWS = Math.ceil(WINDOW / ROW_HEIGHT) + 1;

/**
 * The card is 67 high inside a row of 75, which leaves a gap of 8 between cards.
 */
const PositionRow = ({ position }: { position: Position }) => {
  const { displayName, subtitle, imageAsset, ytdPerformance } = position;
  const colors = { backgroundColor: useColor('surface.Z1'), borderColor: useColor('surface.divider') };
  return (
    <View style={[styles.position, colors]}>
      <HoldingLogoAsset fragmentImageAsset={imageAsset} containerStyle={styles.logo} />
      <View style={styles.names}>
        <VelorText.SubtitleTwo numberOfLines={2}>{displayName}</VelorText.SubtitleTwo>
        <VelorText.Caption numberOfLines={1}>{subtitle}</VelorText.Caption>
      </View>
      <YTDPerformancePill ytdPerformance={ytdPerformance} />
    </View>
  );
};

/** Endless loop: the first rows are repeated at the end. */
const MovingRows = ({ positions }: { positions: readonly Position[] }) => {
  // The motion ends with the first repeated row exactly where the first row began, so starting
  // again shows no jump. Six positions give 11 rows and an end at -450. The modulo also fills the
  // window when there are fewer positions than visible rows, but it needs at least one position.
  const motion = useMotion(getRowMotion(positions.length), useNavigationFocus());
  return (
    <Animated.View style={[styles.column, motion]}>
      {Array.from({ length: positions.length + VISIBLE_ROWS }, (_, index) => (
        <View key={index} aria-hidden={index >= positions.length} style={styles.row}>
          <PositionRow position={positions[index % positions.length]!} />
        </View>
      ))}
    </Animated.View>
  );
};

type ManagedStocksPositionsProps = {
  holdingsSectionFragment: FragmentType<typeof ManagedStocksOfferingScreenData_HoldingsSection>;
};

/** Animated list of some holdings of the offering. */
export const ManagedStocksPositions = ({ holdingsSectionFragment }: ManagedStocksPositionsProps) => {
  const { title, body, holdings, disclosure } = getFragmentData(
    ManagedStocksOfferingScreenData_HoldingsSection,
    holdingsSectionFragment,
  );
  // The fade covers the whole window and lies above the rows because it is rendered after them.
  const fades = useLightOrDark(EDGE_FADES.light, EDGE_FADES.dark);
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <VelorText.Heading1 centered>{title}</VelorText.Heading1>
      <Spacer.V spacing={3} />
      <VelorText.BodyOne centered>{body}</VelorText.BodyOne>
      <Spacer.V spacing={15} />
      {holdings?.length ? (
        <View style={styles.window}>
          <MovingRows positions={holdings} />
          <LinearGradient colors={fades} style={StyleSheet.absoluteFill} />
        </View>
      ) : null}
      <DisclosureFootnote disclosure={disclosure} />
    </VelorPadded>
  );
};

/**
 * Rows need their fixed height, since the motion counts in whole rows and measures nothing.
 */
const styles = StyleSheet.create({
  window: { height: WINDOW, overflow: 'hidden', pointerEvents: 'none' },
  column: { position: 'absolute', left: 0, right: 0, top: 0 },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  position: {
    height: 67,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 50,
  },
  logo: { width: 40, height: 40 },
  names: { flex: 1, marginLeft: 20, marginRight: 8 },
});
