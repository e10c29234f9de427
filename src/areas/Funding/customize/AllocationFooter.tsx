import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { aboveParent } from '../../../design/foundations/layout/aboveParent';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { FloatingFooterBottomSpacer, FloatingFooterTopSpacer } from '../../../design/widgets/page/FloatingFooter';
import { useFundingMinimumInvestmentsQuery } from '../../../graphql/generated/operations';
import { AllocationPieChart } from '../../Offerings/shared/AllocationPieChart';
import { useAssetColors } from '../../Offerings/shared/assetTypeColor';
import { getMinimumLimit, getTotalAllocationLimit } from '../engine/limits';
import { ErrorToast } from '../shared/ErrorToast';
import { sumDestinationsAmount } from '../shared/mix';
import type { FundingAssetType } from '../shared/StrategyCard';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { stepIntervals } from './AllocationCard';
import { AllocationMoneyDisplay } from './AllocationMoneyDisplay';
import { useDraft, useDraftRows } from './draft';
import { SteppedMoneyInput } from './SteppedMoneyInput';
import { useValidation } from './useValidation';

const TOAST_TIME = 3000;

/** Shows something for a fixed time. Further calls don't extend it. */
const useShownForAWhile = () => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setIsShown(false), TOAST_TIME);
    return () => clearTimeout(timer);
  }, [isShown]);
  return { isShown, show: () => setIsShown(true) };
};

type AllocationFooterProps = { assetTypes: FundingAssetType[]; isNavigating: boolean; onSave: () => void };

/** Total of the split, and the button that saves a valid one. */
export const AllocationFooter = ({ assetTypes, isNavigating, onSave }: AllocationFooterProps) => {
  const { accountId = '', investingPreference } = useFundingFlowContext().state;
  const { setTotal } = useDraft();
  const rows = useDraftRows();
  const total = sumDestinationsAmount(rows);
  const minimums = useFundingMinimumInvestmentsQuery({ variables: { accountId } }).data;
  const { validate } = useValidation();
  const toast = useShownForAWhile();

  const error = validate(rows, minimums);
  const emptyRing = [{ x: 0, y: 1, label: '', fill: useColor('surface.divider') }];
  const colorOf = useAssetColors();
  const slices = useMemo(
    () =>
      assetTypes.map(({ assetTypeKey, displayName, color, strategies }, index) => ({
        x: index,
        y: sumDestinationsAmount(
          rows.filter(({ destination }) => strategies?.some(({ strategyKey }) => strategyKey === destination)),
        ),
        label: displayName ?? '',
        fill: colorOf(assetTypeKey, color) ?? '',
      })),
    [assetTypes, rows, colorOf],
  );
  const shownKeys = assetTypes.flatMap(({ disabled, strategies }) =>
    disabled ? [] : (strategies ?? []).map(({ strategyKey }) => strategyKey),
  );
  return (
    <View style={{ paddingBottom: useSafeAreaInsets().bottom }}>
      {toast.isShown && error && (
        <View style={styles.toast}>
          <ErrorToast error={error} />
        </View>
      )}
      <Divider />
      <FloatingFooterTopSpacer />
      <VelorPadded horizontalOnly useFlex={false}>
        <Row.SpaceBetween style={styles.total}>
          <Row>
            <AllocationPieChart
              radius={16}
              innerRadius={8}
              padAngle={2}
              showBorder={false}
              data={total ? slices : emptyRing}
            />
            <Spacer.H spacing={3} />
            <VelorText.SubtitleOne>Total</VelorText.SubtitleOne>
          </Row>
          {investingPreference === 'diy_preference' ? (
            <AllocationMoneyDisplay amount={total} />
          ) : (
            <SteppedMoneyInput
              label="Total"
              size="large"
              bold
              amount={total}
              minAmount={getMinimumLimit()}
              maxAmount={getTotalAllocationLimit()}
              stepIntervals={stepIntervals}
              onAmountChange={(next) => setTotal(next, shownKeys)}
            />
          )}
        </Row.SpaceBetween>
        <Spacer.V spacing={4} />
        <VDLButton
          variant="primary"
          text="Continue"
          active={total > 0}
          loading={isNavigating}
          onPress={error ? toast.show : onSave}
          onInactivePress={error ? toast.show : undefined}
        />
      </VelorPadded>
      <FloatingFooterBottomSpacer />
    </View>
  );
};

const styles = StyleSheet.create({
  total: { flexWrap: 'wrap', gap: 8 },
  toast: aboveParent(24),
});
