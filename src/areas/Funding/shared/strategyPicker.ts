import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useColor } from '../../../design/foundations/theme/colors';
import type { ServerIcon } from '../../../design/server/SduiIcon';
import type { StackedStrategyIcons } from '../../../design/server/StackedStrategyIcons';
import { type ByMode, useUiColor } from '../../../design/server/uiColor';

/** Strategy in a list to choose from. */
export type PickerStrategy = {
  strategyKey: string;
  name: string;
  subtitle: string;
  icon: ServerIcon | null;
  /** Several icons for one strategy. */
  icons?: ComponentProps<typeof StackedStrategyIcons>['icons'];
  /** Colour of its group. */
  color: ByMode<string>;
  eligible: boolean;
};

export const useColors = ({ color, eligible }: Pick<PickerStrategy, 'color' | 'eligible'>) => {
  const own = useUiColor(color);
  const inactive = useColor('states.inactive');
  const divider = useColor('surface.divider');
  return { iconFill: eligible ? 'black' : inactive, iconBg: eligible ? own : divider, addIconBorder: divider };
};

export const strategyPickerStyles = StyleSheet.create({
  strategyRow: { flexDirection: 'row', alignItems: 'center', height: 40 },
  strategyIconContainer: {
    height: '100%',
    aspectRatio: 1,
    borderRadius: 100,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  strategyIconsContainer: {
    height: '100%',
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'visible',
    transform: [{ translateY: -4 }],
  },
  strategyTitleSubtitle: { flex: 1, height: '100%' },
  strategyAddIconContainer: {
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  assetContainer: { marginTop: 24 },
  assetStrategiesContainer: { padding: 16, borderWidth: 1, borderRadius: 4 },
});
