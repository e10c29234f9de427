import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { useDispatch } from '../../../core/store/hooks';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { Animations } from '../../../design/widgets/animations/Animations';
import { StrategyIcon } from '../../Offerings/shared/StrategyIcon';
import { gotoStrategy } from '../../Strategy/shared/gotoStrategy';
import { strategyPickerStyles, useColors } from '../shared/strategyPicker';
import { useALaCarte } from './context';
import { EnterStrategyAmountDrawer } from './EnterStrategyAmountDrawer';
import type { StrategyRow } from './groupings';

/** Shows a plus until the strategy has an amount. */
const AmountOrPlus = ({ amount, borderColor }: { amount: number; borderColor: string }) => {
  // Keeps the removed amount readable while it fades out.
  const [shown, setShown] = useState(amount);
  if (amount && amount !== shown) setShown(amount);
  return (
    <Animations.CrossFade.DynamicHeights
      animate={amount > 0}
      style={styles.toTheRight}
      InitialView={
        <View style={[strategyPickerStyles.strategyAddIconContainer, { borderColor }]}>
          <VelorIcon.Add width={24} height={24} colorSetting="icon.primary" />
        </View>
      }
      FinalView={
        <VelorText.SubtitleTwo color="text.hyperlink">{numberFormat.formatAsDollars(shown)}</VelorText.SubtitleTwo>
      }
    />
  );
};

export const StrategyItem = ({ strategy }: { strategy: StrategyRow }) => {
  const { strategyKey, name, subtitle, eligible, currentBalance } = strategy;
  const dispatch = useDispatch();
  const { strategyAmounts, left, setStrategyAmount, typing, ...validation } = useALaCarte();
  const { accountId, context, sourceType, isRecurring, contributionYear, fundingType } = validation;
  const amount = strategyAmounts.find((entry) => entry.strategyKey === strategyKey)?.amount ?? 0;
  const { addIconBorder } = useColors(strategy);
  const typed = typing.of(strategyKey);

  const preview = () => void dispatch(gotoStrategy(strategyKey, { accountId, previewOnly: true }, { push: true }));
  // An amount entered before the strategy became ineligible can still be removed.
  const takesAmount = eligible || amount > 0;
  const caption = currentBalance ? `Balance: ${numberFormat.formatAsDollars(currentBalance)}` : subtitle;
  return (
    <View style={[strategyPickerStyles.strategyRow, styles.row]}>
      <PressableOpacityV2 onPress={preview} aria-label={`About ${name}`} style={styles.icon}>
        <StrategyIcon strategy={strategy} />
      </PressableOpacityV2>
      <PressableOpacityV2
        onPress={takesAmount ? () => typing.start(strategyKey, amount || left) : preview}
        style={styles.rest}
      >
        <View style={[strategyPickerStyles.strategyTitleSubtitle, styles.texts]}>
          <VelorText.SubtitleTwo numberOfLines={2}>{name}</VelorText.SubtitleTwo>
          <VelorText.Caption numberOfLines={currentBalance ? 2 : 1} color="text.tertiary">
            {caption}
          </VelorText.Caption>
        </View>
        {takesAmount && <AmountOrPlus amount={amount} borderColor={addIconBorder} />}
      </PressableOpacityV2>
      <EnterStrategyAmountDrawer
        {...{ strategyKey, accountId, context, sourceType, isRecurring, contributionYear, fundingType }}
        show={typed !== undefined}
        onDismiss={typing.end}
        onLeft={(unsaved) => typing.keep(strategyKey, unsaved)}
        strategyName={name}
        initialAmount={typed ?? amount}
        onAmountChanged={(next) => setStrategyAmount(strategyKey, next)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // Grows for a long name or a balance of millions, which need a second line.
  row: { height: 'auto', minHeight: 40 },
  icon: { height: 40 },
  rest: { flex: 1, minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  texts: { height: 'auto', justifyContent: 'center', marginRight: 12 },
  toTheRight: { alignItems: 'flex-end' },
});
