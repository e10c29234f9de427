/*
 * Draws a row of an allocation in three columns, a label, a bar and figures, which are exported
 * for use on their own too. The row hands one loading flag to all three, so their placeholders
 * give way to content together. A press on a clickable row runs the caller's callback first and
 * then dispatches the opening of the asset type's page.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { ColorToken } from '../../../../design/foundations/theme/palettes';
import { useTween } from '../../../../design/widgets/animations/useTween';
import { Line } from '../../../../design/widgets/basics/Line';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { openAssetClass } from '../../../Offerings/shared/assetClassPage';

/** How a part of an allocation differs from the allocation before. */
export const AssetStatus = { New: 'New', Adjusted: 'Adjusted' } as const;
/**
 * Shares its name with the object above, so AssetStatus.New works as a value and AssetStatus as
 * the type 'New' | 'Adjusted'.
 */
export type AssetStatus = (typeof AssetStatus)[keyof typeof AssetStatus];

/**
 * A row's status is a plain string, so a lookup can miss. AllocationLabel needs both a text and a
 * colour for its eyebrow, so a status that isn't listed here isn't shown.
 */
const eyebrowColors: Partial<Record<string, ColorToken>> = {
  [AssetStatus.New]: 'text.primary',
  [AssetStatus.Adjusted]: 'text.secondary',
};

type LabelProps = { text: string; loading: boolean; eyebrow?: string; eyebrowColor?: ColorToken };

export const AllocationLabel = ({ text, loading, eyebrow, eyebrowColor }: LabelProps) => (
  <View style={styles.label}>
    {loading ? (
      <LoaderBox animated style={styles.loadingText} />
    ) : (
      <>
        {eyebrow && eyebrowColor && <VelorText.Caption color={eyebrowColor}>{eyebrow}</VelorText.Caption>}
        <VelorText.BodyOne>{text}</VelorText.BodyOne>
      </>
    )}
  </View>
);

type BarProps = { color: string; percent: number; loading: boolean };

export const AllocationBar = ({ color, percent, loading }: BarProps) => {
  // The tween runs to 1 and not to the percent, so its target stays the same when the percent
  // changes; the output range below takes up the new width.
  const grown = useTween(1, { start: 0, duration: 600, delay: 400, stepped: true });
  // The percent is a fraction here: 0.25 ends at '25%' of the track and 1 fills it.
  const width = grown.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${percent * 100}%`] });
  return (
    <View style={styles.track}>
      {loading ? (
        <LoaderBox animated style={styles.loadingBar} />
      ) : (
        <Animated.View testID="allocation-bar" style={[styles.bar, { width, backgroundColor: color }]} />
      )}
    </View>
  );
};

type StatsProps = { text: string; subtext?: string; loading: boolean; showChevron: boolean };

/**
 * Only undefined leaves out the second line; an empty subtext still renders one. The chevron's box
 * keeps its width when it is empty, so figures line up between rows with and without a chevron.
 */
export const AllocationStats = ({ text, subtext, loading, showChevron }: StatsProps) => (
  <View style={styles.stats}>
    <View style={styles.figures}>
      {loading ? (
        <LoaderBox animated style={styles.loadingText} />
      ) : (
        <>
          <VelorText.BodyOne style={styles.figure}>{text}</VelorText.BodyOne>
          {subtext !== undefined && (
            <VelorText.Caption numberOfLines={1} style={styles.figure}>
              {subtext}
            </VelorText.Caption>
          )}
        </>
      )}
    </View>
    <View style={styles.chevron}>
      {showChevron && <VelorIcon.ChevronRight width={14} height={14} colorSetting="text.primary" />}
    </View>
  </View>
);

type AllocationItemProps = {
  assetType: string;
  text: string;
  primaryStat: string;
  secondaryStat?: string;
  /** Width in percent of the widest bar. */
  barPercent: number;
  color: string;
  /**
   * A row doesn't know its place in the list, so the caller says whether a line sets it off from
   * what is above.
   */
  hasTopLine?: boolean;
  loading: boolean;
  clickable: boolean;
  status?: string;
  /** Runs before the row opens the page of its asset type. */
  onAssetPress?: () => void;
};

/** One row of an allocation, with its bar and figures. */
export const AllocationItem = ({
  assetType,
  text,
  primaryStat,
  secondaryStat,
  barPercent,
  color,
  hasTopLine = false,
  loading,
  clickable,
  status,
  onAssetPress,
}: AllocationItemProps) => {
  const dispatch = useDispatch();
  const open = () => {
    onAssetPress?.();
    dispatch(openAssetClass(assetType));
  };
  // Shared by both variants below, so a row looks the same whether it can be pressed or not. The
  // chevron shows during loading as well, so it doesn't pop in when a clickable row has loaded.
  const content = (
    <>
      <AllocationLabel text={text} loading={loading} eyebrow={status} eyebrowColor={eyebrowColors[status ?? '']} />
      <AllocationBar color={color} percent={barPercent} loading={loading} />
      <AllocationStats
        text={primaryStat}
        subtext={secondaryStat}
        loading={loading}
        showChevron={clickable || loading}
      />
    </>
  );
  // Pressing depends on clickable alone, not on loading. A caller that wants no presses on a
  // loading row has to pass clickable as false.
  return (
    <>
      {hasTopLine && <Line color="divider" />}
      {clickable ? (
        <PressableOpacityV2 onPress={open} style={styles.row}>
          {content}
        </PressableOpacityV2>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
    </>
  );
};

/**
 * Shrinking is weighted by width: the label counts 102 × 1 and the track 110 × 2, so of 32 missing
 * points the track gives up about 22 and the label about 10. The bar's minWidth keeps tiny parts
 * visible: 1% of a 110 track would be 1.1 wide, but is drawn 3 wide. Tabular digits are equally
 * wide, so right-aligned figures line up from row to row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  label: { width: 102, flexShrink: 1 },
  // Bars shrink first on narrow phones, so that names and figures aren't cut.
  track: { width: 110, flexShrink: 2, paddingVertical: 8 },
  bar: { height: 26, minWidth: 3, borderRadius: 2 },
  loadingBar: { height: 22 },
  loadingText: { width: 84, height: 22, maxWidth: '100%' },
  stats: { flexDirection: 'row', alignItems: 'center' },
  figures: { width: 84, alignItems: 'flex-end' },
  figure: { fontVariant: ['tabular-nums'], textAlign: 'right' },
  chevron: { width: 14, marginLeft: 12 },
});
