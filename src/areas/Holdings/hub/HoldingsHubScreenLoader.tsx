/*
 * Draws twelve skeleton rows that imitate the layout of a holding row: a logo, two lines of text
 * and three pills. Row height and pill width come from the shared measures, so they follow the
 * real row.
 */
import { StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../design/widgets/loading/LoadingPart';
import { HOLDING_ROW_HEIGHT, PERFORMANCE_PILL_WIDTH } from './measures';

/**
 * The hook inside the JSX runs unconditionally on each render, as the rules of hooks demand.
 */
const SkeletonRow = () => (
  <View style={styles.row}>
    <LoaderBox animated style={[styles.logo, { backgroundColor: useColor('surface.divider') }]} />
    <View style={styles.names}>
      <LoaderBox animated style={styles.ticker} />
      <LoaderBox animated style={styles.name} />
    </View>
    <LoaderBox animated style={styles.pill} />
    <LoaderBox animated style={styles.pill} />
    <LoaderBox animated style={styles.pill} />
  </View>
);

/**
 * Dividers go between rows only: twelve rows have eleven. The index will do as key because the
 * rows never change order.
 */
const SkeletonHoldingsHubList = () => (
  <LoadingPart>
    {Array.from({ length: 12 }, (_, index) => (
      <View key={index}>
        {index > 0 && <Divider />}
        <SkeletonRow />
      </View>
    ))}
  </LoadingPart>
);

/** Placeholder rows. */
export const HoldingsHubScreenLoader = () => <SkeletonHoldingsHubList />;

/**
 * Logo size, pill height and pill margin repeat the values in HoldingsHubRow and PerformancePill,
 * so change them together.
 */
const styles = StyleSheet.create({
  row: { height: HOLDING_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  logo: { width: 32, height: 32, borderRadius: 16, marginRight: 12 },
  names: { flex: 1, gap: 2 },
  ticker: { width: '50%', height: 24 },
  name: { width: '70%', height: 12 },
  pill: { width: PERFORMANCE_PILL_WIDTH, height: 34, marginLeft: 4 },
});
