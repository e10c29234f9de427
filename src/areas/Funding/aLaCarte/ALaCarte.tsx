import { View } from 'react-native';

import { VELOR_MENU } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Animations } from '../../../design/widgets/animations/Animations';
import { Divider } from '../../../design/widgets/basics/Divider';
import { strategyPickerStyles } from '../shared/strategyPicker';
import { ALaCarteProvider, type ALaCarteProviderProps, useALaCarte } from './context';
import type { StrategyGrouping } from './groupings';
import { StrategyItem } from './StrategyItem';
import { YieldboxItem } from './YieldboxItem';

type SectionProps = { grouping: StrategyGrouping; index: number };

export const ALaCarteStrategyGroupingSection = ({ grouping: { name, key, strategies }, index }: SectionProps) => {
  const borderColor = useColor('surface.divider');
  return (
    <View style={strategyPickerStyles.assetContainer}>
      <VelorText.SubtitleOne role="heading">{name}</VelorText.SubtitleOne>
      <Spacer.V spacing={3} />
      <View style={[strategyPickerStyles.assetStrategiesContainer, { borderColor }]}>
        <Animations.FadeInSequentially animate duration={80 * strategies.length} delay={200 * index}>
          {strategies.map((strategy, position) => (
            <View key={strategy.strategyKey}>
              <StrategyItem strategy={strategy} />
              {position < strategies.length - 1 && <Divider verticalSpacing={3} />}
            </View>
          ))}
        </Animations.FadeInSequentially>
        {key === 'Cash' && <YieldboxItem strategies={strategies} />}
      </View>
    </View>
  );
};

export const ALaCarteStrategyGroupingList = () => {
  const { availableAssets, availableStrategyGroupings } = useALaCarte();
  return (useFeatureFlag(VELOR_MENU, false) ? availableStrategyGroupings : availableAssets).map((grouping, index) => (
    <ALaCarteStrategyGroupingSection key={grouping.key} grouping={grouping} index={index} />
  ));
};

export const ALaCarte = (props: Omit<ALaCarteProviderProps, 'children'>) => (
  <ALaCarteProvider {...props}>
    <ALaCarteStrategyGroupingList />
  </ALaCarteProvider>
);
