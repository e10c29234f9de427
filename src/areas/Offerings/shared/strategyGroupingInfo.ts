import { useMemo } from 'react';

import type { ServerIcon } from '../../../design/server/SduiIcon';
import type { ByMode } from '../../../design/server/uiColor';
import { useQuery } from '../../../graphql/hooks';
import { OnboardingStrategyGroupings } from '../../../graphql/typed/onboarding';
import type { PickerStrategy } from '../../Funding/shared/strategyPicker';

export type StrategyGroupingInfo = { name: string; key: string; strategies: PickerStrategy[] };

/** All strategies in their groups; none until the service has answered. */
export const useStrategyGroupingInfo = (): StrategyGroupingInfo[] => {
  const { data } = useQuery(OnboardingStrategyGroupings);
  return useMemo(
    () =>
      (data?.strategyGroupings?.strategyGroupings ?? []).map(
        ({ displayName, strategyGroupingKey, strategies, ui }) => ({
          name: displayName ?? '',
          key: strategyGroupingKey ?? '',
          strategies: (strategies ?? []).map((strategy) => ({
            strategyKey: strategy.strategyKey,
            name: strategy.displayName ?? '',
            subtitle: strategy.subtitle ?? '',
            // The fragments hide their fields in types only.
            icon: strategy.icon as unknown as ServerIcon | null,
            icons: strategy.icons?.length ? strategy.icons : undefined,
            color: (ui?.iconBackgroundColor ?? { default: 'transparent' }) as ByMode<string>,
            eligible: true,
          })),
        }),
      ),
    [data],
  );
};
