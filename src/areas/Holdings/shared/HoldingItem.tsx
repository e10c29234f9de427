import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { dateFormat } from '../../../core/format/dateFormat';
import { numberFormat } from '../../../core/format/numberFormat';
import { throwErrorSafe, UnreachableCaseError } from '../../../core/reporting/errors';
import { Row } from '../../../design/foundations/layout/Layout';
import { VelorPressable } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import type { StrategyHoldingUiVariant } from '../../../graphql/generated/schema';
import { type Holding, holdingHasData, type HoldingWithData } from './holding';
import { HoldingLogoAsset } from './HoldingLogoAsset';
import { PerformancePill } from './PerformancePill';

/** On a narrow screen the figures leave as much room as possible to the name. */
const useIsNarrow = () => useWindowDimensions().width < 360;

type BaseHoldingItemProps = { holding: Holding; text?: string; pill?: ReactElement | null };

export const BaseHoldingItemNoOp = ({ holding, text, pill }: BaseHoldingItemProps) => {
  const { displayName, displaySubtitle, imageAsset } = holding.displayDetails ?? {};
  const isNarrow = useIsNarrow();
  const Name = isNarrow ? VelorText.SubtitleTwo : VelorText.SubtitleOne;
  return (
    <VelorPadded horizontalOnly useFlex={false}>
      <Row style={styles.row}>
        <HoldingLogoAsset imageAsset={imageAsset} containerStyle={isNarrow ? styles.smallLogo : styles.logo} />
        <View style={[styles.names, isNarrow && styles.closeNames]}>
          <Name numberOfLines={1}>{displayName}</Name>
          <VelorText.Caption numberOfLines={1}>{displaySubtitle ?? ''}</VelorText.Caption>
        </View>
        <View style={styles.figures}>
          {text ? <VelorText.BodyOne style={styles.text}>{text}</VelorText.BodyOne> : null}
          {text && pill ? <Spacer.V spacing={1} /> : null}
          {pill}
        </View>
      </Row>
    </VelorPadded>
  );
};

export const BaseHoldingItem = VelorPressable(BaseHoldingItemNoOp);

const inPercent = (fraction: number, decimals: number) => numberFormat.formatAsPercent(fraction, decimals, false);

const WeightPill = ({ percent }: { percent: number }) => (
  <PerformancePill text={inPercent(percent, 2)} width={useIsNarrow() ? 64 : undefined} />
);

const weightPill = ({ performanceDetails }: HoldingWithData) => {
  const percent = performanceDetails?.weighting?.percent;
  return { pill: typeof percent === 'number' ? <WeightPill percent={percent} /> : null };
};

const changePill = (
  change: { percent: number | null } | null | undefined,
  decimals: number,
  size: 'base' | 'small',
) => {
  const percent = change?.percent;
  if (typeof percent !== 'number') return null;
  return (
    <PerformancePill
      text={inPercent(percent, decimals)}
      variant={percent < 0 ? 'number-down' : 'number-up'}
      size={size}
      width={80}
      displayArrow
    />
  );
};

type Figures = Pick<BaseHoldingItemProps, 'text' | 'pill'>;

/** Content at the right end of a row. */
const figuresOf: Partial<Record<StrategyHoldingUiVariant, (holding: HoldingWithData) => Figures>> = {
  UiHoldingItemSummary: weightPill,
  UiHoldingItemWeight: weightPill,
  UiHoldingItemUserPerformance: ({ performanceDetails }) => ({
    pill: changePill(performanceDetails?.growth, 0, 'base'),
  }),
  UiHoldingItemPerformance: ({ performanceDetails }) => ({
    pill: changePill(performanceDetails?.strategyPerformance, 0, 'small'),
  }),
  UiHoldingItemOneDayPerformance: ({ performanceDetails }) => {
    const day = performanceDetails?.oneDayPerformance;
    return { text: day ? numberFormat.formatAsDollars(day.value ?? 0) : '', pill: changePill(day, 2, 'small') };
  },
  UiHoldingItemDate: ({ dateAdded }) => ({ text: dateFormat.mmddyy(dateAdded) }),
  UiHoldingItemCashValue: ({ performanceDetails }) => {
    const value = performanceDetails?.cashValueDetails?.value;
    return { text: value ? numberFormat.formatAsDollars(value) : '' };
  },
  UiHoldingItemHidden: () => ({ pill: <PerformancePill text="-- %" size="small" width={100} /> }),
};

const ignore = () => {};

type HoldingItemProps = { holding: Holding; uiVariant?: StrategyHoldingUiVariant; onPress?: () => void };

/** Holding in a list, with the figure by which the list is sorted. */
export const HoldingItem = ({ holding, uiVariant = 'UiHoldingItemSummary', onPress }: HoldingItemProps) => {
  if (uiVariant === 'UiHoldingItemError') return <BaseHoldingItem holding={holding} onPress={ignore} />;
  if (!holdingHasData(holding)) {
    throwErrorSafe(new Error('Holding should have data if not error variant'));
    return null;
  }
  if (uiVariant === 'UiHoldingItemNoWeightNoOp') return <BaseHoldingItemNoOp holding={holding} />;
  const figures = figuresOf[uiVariant];
  if (!figures) {
    throwErrorSafe(new UnreachableCaseError(uiVariant, `Received unsupported holding variant:${String(uiVariant)}`));
    return null;
  }
  return <BaseHoldingItem holding={holding} onPress={onPress} {...figures(holding)} />;
};

const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
  logo: { width: 48, height: 48 },
  smallLogo: { width: 40, height: 40 },
  names: { flex: 1, marginHorizontal: 16 },
  closeNames: { marginHorizontal: 12 },
  figures: { alignItems: 'flex-end' },
  text: { fontVariant: ['tabular-nums'] },
});
