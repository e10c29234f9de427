import { View } from 'react-native';

import { SduiIcon } from '../../../design/server/SduiIcon';
import { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { type PickerStrategy, strategyPickerStyles, useColors } from '../../Funding/shared/strategyPicker';

type StrategyIconProps = { strategy: Pick<PickerStrategy, 'icon' | 'icons' | 'color' | 'eligible'> };

/** Icon of a strategy in a selection list: as high as its row, grey when disabled. */
export const StrategyIcon = ({ strategy }: StrategyIconProps) => {
  const { icon, icons } = strategy;
  const { iconFill, iconBg } = useColors(strategy);
  return icons ? (
    <View style={strategyPickerStyles.strategyIconsContainer}>
      <StackedStrategyIcons icons={icons} variant="small" iconBackgroundColor={{ default: iconBg }} fill={iconFill} />
    </View>
  ) : (
    <View style={[strategyPickerStyles.strategyIconContainer, { backgroundColor: iconBg }]}>
      {icon && <SduiIcon icon={icon} width={20} height={20} fill={iconFill} />}
    </View>
  );
};
