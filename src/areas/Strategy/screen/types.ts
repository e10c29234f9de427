import type { StrategyScreenQuery } from '../../../graphql/generated/operations';

export type StrategyScreenData = NonNullable<StrategyScreenQuery['uiStrategyScreen']>;

export type StrategySectionGroup = NonNullable<StrategyScreenData['sectionGroups']>[number];

export type StrategyFooter = Partial<NonNullable<StrategyScreenData['footerCTA']>>;
