import { useMemo } from 'react';

import type { ServerIcon } from '../../../design/server/SduiIcon';
import type { ByMode } from '../../../design/server/uiColor';
import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import type { PickerStrategy } from '../../Funding/shared/strategyPicker';

const OnboardingStrategyGroupings = graphql(`
  query OnboardingStrategyGroupings($accountId: String) {
    strategyGroupings(input: { accountId: $accountId }) {
      strategyGroupings {
        id
        strategyGroupingKey
        displayName
        description
        strategies {
          id
          strategyKey
          displayName
          subtitle
          mandate
          assetType
          hasScorecard
          icon {
            ...IconFields_Fragment
          }
          icons {
            ...IconFields_Fragment
          }
          appViewingPermissions {
            canViewStrategyDetail
          }
        }
        ui {
          iconBackgroundColor {
            ...UiColor_Fragment
          }
        }
      }
    }
  }
`);

export type StrategyGroupingInfo = { name: string; key: string; strategies: PickerStrategy[] };

/** All strategies by group. Empty while the query loads. */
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
            // Fragment masking exists in types only: the fields are there.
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
