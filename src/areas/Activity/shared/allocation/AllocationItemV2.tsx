import { Animated, StyleSheet, View } from 'react-native';

import { useDispatch } from '../../../../core/store/hooks';
import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { SduiGradient } from '../../../../design/server/SduiGradient';
import { useTween } from '../../../../design/widgets/animations/useTween';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { openAssetClass } from '../../../Offerings/shared/assetClassPage';
import { gotoStrategy } from '../../../Strategy/shared/gotoStrategy';

type TextsProps = { text: string; subtext?: string; loading: boolean };

export const AllocationLabelV2 = ({ text, subtext, loading }: TextsProps) => {
  if (loading) return <LoaderBox animated style={styles.loadingText} />;
  return (
    <>
      <View style={styles.label}>
        <VelorText.BodyOne>{text}</VelorText.BodyOne>
        <VelorIcon.ChevronRight width={8} height={8} colorSetting="icon.primary" />
      </View>
      {subtext && <VelorText.Caption>{subtext}</VelorText.Caption>}
    </>
  );
};

type BarProps = { color: string; percent: number; loading: boolean; gradient?: string[] };

export const AllocationBarV2 = ({ color, percent, loading, gradient }: BarProps) => {
  const grown = useTween(1, { start: 0, duration: 600, delay: 400, stepped: true });
  if (loading) return <LoaderBox animated style={[styles.track, styles.loadingBar]} />;
  const width = grown.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${percent * 100}%`] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, { width, backgroundColor: color }]}>
        {gradient && <SduiGradient gradient={{ default: { colors: gradient, angle: 90 } }} style={styles.gradient} />}
      </Animated.View>
    </View>
  );
};

export const AllocationStatsV2 = ({ text, subtext, loading }: TextsProps) => {
  if (loading) return <LoaderBox animated style={styles.loadingText} />;
  return (
    <View style={styles.stats}>
      <VelorText.BodyOne color="text.secondary" numberOfLines={1} style={styles.figure}>
        {text}
      </VelorText.BodyOne>
      {subtext !== undefined && (
        <VelorText.BodyTwo color="text.tertiary" style={styles.figure}>
          {subtext}
        </VelorText.BodyTwo>
      )}
    </View>
  );
};

type AllocationItemProps = {
  assetType: string;
  text: string;
  subtext?: string;
  primaryStat: string;
  secondaryStat?: string;
  barPercent: number;
  color: string;
  gradient?: string[];
  loading: boolean;
  clickable: boolean;
  /** Runs before the row opens its page. */
  onAssetPress?: () => void;
  /** Key of the strategy, if the row is about one. */
  strategyKey?: string;
};

/** One part of an allocation, with its bar and figures. It opens the page of that part. */
export const AllocationItemV2 = ({
  assetType,
  text,
  subtext,
  primaryStat,
  secondaryStat,
  barPercent,
  color,
  gradient,
  loading,
  clickable,
  onAssetPress,
  strategyKey,
}: AllocationItemProps) => {
  const dispatch = useDispatch();
  const open = () => {
    onAssetPress?.();
    // Above the page in front, which can be the receipt of a deposit made on a strategy's page.
    dispatch(strategyKey ? gotoStrategy(strategyKey, {}, { push: true }) : openAssetClass(assetType));
  };
  const content = (
    <>
      <View style={styles.left}>
        <AllocationLabelV2 text={text} subtext={subtext} loading={loading} />
        <AllocationBarV2 color={color} percent={barPercent} gradient={gradient} loading={loading} />
      </View>
      <AllocationStatsV2 text={primaryStat} subtext={secondaryStat} loading={loading} />
    </>
  );
  if (!clickable) return <View style={styles.row}>{content}</View>;
  return (
    <PressableOpacityV2 onPress={open} style={styles.row}>
      {content}
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 16 },
  left: { flex: 1, maxWidth: 230, gap: 8, justifyContent: 'flex-end' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { width: '100%' },
  bar: { height: 10, minWidth: 3, borderRadius: 2, overflow: 'hidden' },
  gradient: { flex: 1 },
  stats: { minWidth: 84, alignItems: 'flex-end' },
  figure: { fontVariant: ['tabular-nums'], textAlign: 'right' },
  loadingText: { width: 84, height: 22 },
  loadingBar: { height: 22 },
});
