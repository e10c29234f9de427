import { compareTexts } from '../../../../core/format/compareTexts';
import type { StrategyHoldingListSortKeyFieldsFragment } from '../../../../graphql/generated/operations';
import type { StrategyHoldingsSortOrderEnum, StrategyHoldingUiVariant } from '../../../../graphql/generated/schema';
import { isJsonObject, ownValue } from '../../../../utils/json';
import { type Holding, holdingHasData } from '../../../Holdings/shared/holding';

/** Some queries select only a part of the sort key. */
export type HoldingSortKey = Pick<StrategyHoldingListSortKeyFieldsFragment, 'key' | 'displayName' | 'uiVariant'> &
  Partial<StrategyHoldingListSortKeyFieldsFragment>;

const valueAt = (holding: Holding, path: string) =>
  path.split('.').reduce<unknown>((value, key) => (isJsonObject(value) ? ownValue(value, key) : undefined), holding);

const compare = (a: unknown, b: unknown) => {
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  return typeof a === 'string' && typeof b === 'string' ? compareTexts(a, b) : 0;
};

/** Sorted copy, by the value at a path. Holdings without a value, or with zero, come last in both directions. */
export const sortHoldings = (
  holdings: readonly Holding[],
  path: string,
  order: StrategyHoldingsSortOrderEnum,
): Holding[] => {
  const direction = order === 'DESC' ? -1 : 1;
  return holdings
    .map((holding) => ({ holding, value: valueAt(holding, path) }))
    .sort((a, b) =>
      a.value && b.value ? direction * compare(a.value, b.value) : Number(Boolean(b.value)) - Number(Boolean(a.value)),
    )
    .map(({ holding }) => holding);
};

export const isCash = (holding: Holding) =>
  holdingHasData(holding) && holding.details?.__typename === 'CashHoldingDetails';

/** Row variant of a holding in a list with this sort key. */
export const getUiVariant = (holding: Holding, { key, uiVariant }: HoldingSortKey): StrategyHoldingUiVariant => {
  if (!holdingHasData(holding)) return 'UiHoldingItemError';
  const weight = holding.performanceDetails?.weighting?.percent;
  if (uiVariant === 'UiHoldingItemWeight' && typeof weight === 'number' && weight <= 0) return 'UiHoldingItemHidden';
  if (isCash(holding) && !valueAt(holding, key ?? '')) return 'UiHoldingItemCashValue';
  return uiVariant ?? 'UiHoldingItemSummary';
};
