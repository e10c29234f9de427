import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { DynamicIcons } from '../../../design/foundations/icons/DynamicIcons';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { touches } from '../../../design/foundations/layout/touches';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { VDLButton } from '../../../design/widgets/buttons/older/VDLButton';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import { type FundingStrategy, StrategyCard } from '../shared/StrategyCard';
import { AllocationMoneyDisplay } from './AllocationMoneyDisplay';
import { useDraft, useDraftAmount } from './draft';
import { type StepIntervals, SteppedMoneyInput } from './SteppedMoneyInput';

export const stepIntervals: StepIntervals = [
  { threshold: 0, interval: 50 },
  { threshold: 500, interval: 100 },
  { threshold: 10_000, interval: 1000 },
];

const MAX_PER_STRATEGY = 200_000;

/** Callbacks of a card. They keep their identity while amounts change, so that other cards don't re-render. */
export type CardActions = {
  onAdd: (strategy: FundingStrategy) => void;
  onOpen: (strategyKey: string) => void;
  onExplainCash: () => void;
  onFocusChange: (isFocused: boolean) => void;
};

const TrashButton = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <PressableOpacityV2 aria-label={`Remove ${name}`} onPress={onPress} hitSlop={10}>
    <DynamicIcons.TrashCan width={24} height={24} color={useColorSetting_DEPRECATED('black-white')} />
  </PressableOpacityV2>
);

type AllocationCardProps = { strategy: FundingStrategy; isDisabled: boolean; actions: CardActions };

/** One strategy with its amount. An unavailable one shows only while it has an amount, which can be removed. */
export const AllocationCard = memo(({ strategy, isDisabled, actions }: AllocationCardProps) => {
  const { strategyKey, relevantMinimum, strategyCardMinimumNotMetErrorMessage, strategyCardDetailsCopy } = strategy;
  const name = strategy.name ?? '';
  const { setAmount } = useDraft();
  const amount = useDraftAmount(strategyKey);
  const [isFocused, setIsFocused] = useState(false);
  const track = useTrackEvent();
  const backgroundColor = useColor('surface.background');

  const isBelowMinimum = amount !== 0 && amount < (relevantMinimum ?? 0);
  useEffect(() => {
    if (!isBelowMinimum) return;
    void track('StrategyMinimumError', { Current_screen: 'fundingv3/customize', Strategy_name: name });
  }, [isBelowMinimum, amount, name, track]);

  if (isDisabled && !amount) return null;
  const changeFocus = (next: boolean) => {
    setIsFocused(next);
    actions.onFocusChange(next);
  };
  const amountControl = isDisabled ? (
    <AllocationMoneyDisplay amount={amount} />
  ) : amount || isFocused ? (
    <SteppedMoneyInput
      label={name}
      amount={amount}
      minAmount={0}
      maxAmount={MAX_PER_STRATEGY}
      stepIntervals={stepIntervals}
      style={{ backgroundColor }}
      onAmountChange={(next) => setAmount(strategyKey, next)}
      onFocus={() => changeFocus(true)}
      onBlur={() => changeFocus(false)}
    />
  ) : (
    <VDLButton variant="tertiary" fixed={false} style={styles.add} text="Add" onPress={() => actions.onAdd(strategy)} />
  );
  return (
    <StrategyCard
      strategy={strategy}
      onPress={() => actions.onOpen(strategyKey)}
      errorMessage={isBelowMinimum ? strategyCardMinimumNotMetErrorMessage : ''}
      subtitleTooltipOnPress={strategyKey === CASH_STRATEGY ? actions.onExplainCash : undefined}
      topRightButton={amount !== 0 && <TrashButton name={name} onPress={() => setAmount(strategyKey, 0)} />}
    >
      <View style={[touches.none, styles.copy]}>
        <VelorText.BodyTwo numberOfLines={isBelowMinimum ? 2 : 3} color="text.secondary">
          {strategyCardDetailsCopy}
        </VelorText.BodyTwo>
      </View>
      {amountControl}
    </StrategyCard>
  );
});

const styles = StyleSheet.create({
  // Wraps the amount onto its own line on narrow screens.
  copy: { flexGrow: 1, flexShrink: 1, flexBasis: 110, marginRight: 12 },
  // Aligns the label with the fields of the other cards.
  add: { paddingHorizontal: 12, marginRight: -12 },
});
