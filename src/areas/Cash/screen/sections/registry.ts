/*
 * Connects the section types of the cash screen query with the components that draw them. A
 * section is looked up by its __typename, so the names of the imported components double as keys
 * and must match the names in the schema. The check at the end uses the same table, so what counts
 * as supported can't drift from what is registered.
 */
import type { CashScreenQuery } from '../../../../graphql/generated/operations';
import type { SectionRegistry } from '../../../../sdui/sections/ServerSection';
import { ownValue } from '../../../../utils/json';
import { UiCashStrategySectionCashBalance } from './UiCashStrategySectionCashBalance';
import { UiCashStrategySectionDepositProgress } from './UiCashStrategySectionDepositProgress';
import { UiCashStrategySectionEnableOrCongrats } from './UiCashStrategySectionEnableOrCongrats';
import { UiCashStrategySectionFAQ } from './UiCashStrategySectionFAQ';
import { UiCashStrategySectionMiniContentCard } from './UiCashStrategySectionMiniContentCard';
import { UiCashStrategySectionStatRows } from './UiCashStrategySectionStatRows';
import { UiCashStrategySectionTextBlock } from './UiCashStrategySectionTextBlock';
import { UiCashStrategySectionWhy } from './UiCashStrategySectionWhy';

export type CashScreenData = NonNullable<CashScreenQuery['uiCashStrategyScreen']>;
/**
 * One entry of the screen's list, a union that __typename tells apart.
 */
export type CashSection = NonNullable<CashScreenData['sections']>[number];

/**
 * Renaming a component here also changes its key and breaks the match with __typename. The null
 * entry names a type that is known but has no component, so isSupported returns false for it.
 */
export const cashSections: SectionRegistry<CashSection> = {
  UiCashStrategySectionTextBlock,
  UiCashStrategySectionCashBalance,
  UiCashStrategySectionStatRows,
  UiCashStrategySectionEnableOrCongrats,
  UiCashStrategySectionFAQ,
  UiCashStrategySectionWhy,
  UiCashStrategySectionDepositProgress,
  UiCashStrategySectionMiniContentCard,
  UiCashStrategySectionCongrats: null,
};

/** Whether the section has a component. Without one it must not leave a gap. */
export const isSupported = ({ __typename }: CashSection) => Boolean(ownValue<unknown>(cashSections, __typename));
