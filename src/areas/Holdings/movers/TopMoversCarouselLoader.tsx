/*
 * Holds the place of the movers carousel while its data loads, with the same frame, row height and
 * total height, so that the content below stays put when full cards replace it.
 */
import { StyleSheet, View } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { LoadingPart } from '../../../design/widgets/loading/LoadingPart';
import { HOLDING_ROW_HEIGHT } from '../hub/measures';
import { cardHeight, MAX_MOVERS, PAGINATION_HEIGHT } from './measures';
import { moversBox } from './TopMoversCard';

/**
 * Imitates a holding's row: a round logo, the title, the strategy's name and the change. The row
 * height is the constant that the real row uses.
 */
const TopMoversCarouselRowLoader = () => (
  <View style={styles.row}>
    <LoaderBox animated style={[styles.logo, { backgroundColor: useColor('surface.divider') }]} />
    <LoaderBox animated style={styles.title} />
    <LoaderBox animated style={styles.strategy} />
    <LoaderBox animated style={styles.change} />
  </View>
);

/** Placeholder with the height of a carousel that has this many rows on a card. */
export const TopMoversCarouselLoader = ({ rows = MAX_MOVERS }: { rows?: number }) => (
  <View style={{ height: cardHeight(rows) + PAGINATION_HEIGHT }}>
    <View style={[moversBox, { borderColor: useColor('surface.divider') }]}>
      <LoadingPart>
        <View style={styles.titles}>
          <LoaderBox animated style={styles.bar} />
          <LoaderBox animated style={styles.bar} />
        </View>
        {Array.from({ length: rows }, (_, index) => (
          <View key={index}>
            {index > 0 && <Divider />}
            <TopMoversCarouselRowLoader />
          </View>
        ))}
      </LoadingPart>
    </View>
  </View>
);

/**
 * With 5 rows the outer height is 52 + 5 × (HOLDING_ROW_HEIGHT + 1) − 5 + 24. With 0 rows, for an
 * investor with only cash, it is 52 + 24 = 76 and just the title bars remain. In a row, title and
 * strategy share the free width 2 to 1.
 */
const styles = StyleSheet.create({
  titles: { flexDirection: 'row', gap: 88 },
  bar: { flex: 1, height: 18 },
  row: { height: HOLDING_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 32, height: 32, borderRadius: 16 },
  title: { flex: 2, height: 22 },
  strategy: { flex: 1, height: 22, marginRight: 32 },
  change: { width: 54, height: 30 },
});
