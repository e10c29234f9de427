import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import type { DrawerControls } from '../../../sdui/globalDrawer/registry';
import { AllocationPieChart } from '../shared/AllocationPieChart';
import { type Explained, ExplainingDrawer } from './ExplainingDrawer';
import { REST } from './pie.data';

type Pie = {
  strategy?: { percent?: number | null; color?: string | null; strategyName?: string | null } | null;
  asset?: {
    percent?: number | null;
    color?: { light?: string | null; dark?: string | null } | null;
    assetName?: string | null;
    subtext?: string | null;
  } | null;
  centerSuffix?: string | null;
};

type StrategyRecommendationPieDrawerProps = DrawerControls & Explained & { pie?: Pie | null };

const CLEAR = 'transparent';

/** Slices of a ring chart that highlights one share. */
const createSlices = (share: number, fill: string, rest: string) => [
  { x: 0, y: share, label: '', fill },
  { x: 1, y: 1 - share, label: '', fill: rest },
];

type LegendRowProps = PropsWithChildren<{ color: string; name?: string | null; share: number }>;

const LegendRow = ({ color, name, share, children }: LegendRowProps) => (
  <View style={styles.legend}>
    <View style={styles.shrinking}>
      <View style={styles.name}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <VelorText.BodyOne>{name}</VelorText.BodyOne>
      </View>
      {children}
    </View>
    <VelorText.SubtitleOne style={styles.share}>{numberFormat.formatAsPercent(share, 1, false)}</VelorText.SubtitleOne>
  </View>
);

/** Share of a strategy, and of its asset class, in a recommended portfolio. */
export const StrategyRecommendationPieDrawer = ({ pie, ...drawer }: StrategyRecommendationPieDrawerProps) => {
  const { mode } = useTheme();
  const { strategy, asset, centerSuffix } = pie ?? {};
  const strategyShare = strategy?.percent ?? 0;
  const strategyColor = strategy?.color ?? CLEAR;
  const assetShare = asset?.percent ?? 0;
  const assetColor = asset?.color?.[mode] ?? CLEAR;
  return (
    <ExplainingDrawer {...drawer}>
      <Spacer.V spacing={7} />
      <AllocationPieChart
        radius={86}
        innerRadius={80}
        padAngle={1}
        showBorder={false}
        data={createSlices(assetShare, assetColor, CLEAR)}
        style={styles.centred}
      >
        <AllocationPieChart
          radius={75}
          innerRadius={46.5}
          padAngle={1}
          showBorder={false}
          data={createSlices(strategyShare, strategyColor, REST[mode])}
          style={styles.centred}
        >
          <VelorText.Heading3>{numberFormat.formatAsPercent(strategyShare, 0, false)}</VelorText.Heading3>
          {centerSuffix ? (
            <VelorText.BodyTwo centered color="text.secondary">
              {centerSuffix}
            </VelorText.BodyTwo>
          ) : null}
        </AllocationPieChart>
      </AllocationPieChart>
      <Spacer.V spacing={10} />
      <LegendRow color={strategyColor} name={strategy?.strategyName} share={strategyShare} />
      <LegendRow color={assetColor} name={asset?.assetName} share={assetShare}>
        {asset?.subtext ? <VelorText.Caption style={styles.subtext}>{asset.subtext}</VelorText.Caption> : null}
      </LegendRow>
    </ExplainingDrawer>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  legend: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  shrinking: { flexShrink: 1 },
  name: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: 16 },
  subtext: { marginTop: 4, marginLeft: 24 },
  share: { flexShrink: 0, marginLeft: 16, fontVariant: ['tabular-nums'] },
});
