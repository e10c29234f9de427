/*
 * Derives the screen's types from the generated query, so they follow its changes.
 */
import type { StrategyScreenQuery } from '../../../graphql/generated/operations';

export type StrategyScreenData = NonNullable<StrategyScreenQuery['uiStrategyScreen']>;

/**
 * Partial, so that a page without a footer can pass nothing.
 */
export type StrategyFooter = Partial<NonNullable<StrategyScreenData['footerCTA']>>;
