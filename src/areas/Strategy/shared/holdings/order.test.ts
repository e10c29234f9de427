import type { Holding } from '../../../Holdings/shared/holding';
import { getUiVariant, type HoldingSortKey, sortHoldings } from './order';

const holding = (id: string, weight?: number | null, extra: object = {}) =>
  ({
    __typename: 'HoldingInfoType',
    holdingInfoId: id,
    details: { __typename: 'PublicHoldingDetails' },
    performanceDetails: weight === undefined ? null : { weighting: { percent: weight } },
    ...extra,
  }) as Holding;

const cash = (weight?: number) => holding('cash', weight, { details: { __typename: 'CashHoldingDetails' } });
const failed = { __typename: 'HoldingError' } as Holding;

const WEIGHT = 'performanceDetails.weighting.percent';
const idsOf = (holdings: Holding[]) => holdings.map((entry) => ('holdingInfoId' in entry ? entry.holdingInfoId : '?'));

test('holdings are sorted by a value, and those without one come last in both directions', () => {
  const list = [holding('none'), holding('zero', 0), holding('b', 0.2), failed, holding('a', 0.5), holding('c', 0.2)];
  const given = [...list];
  expect(idsOf(sortHoldings(list, WEIGHT, 'DESC'))).toEqual(['a', 'b', 'c', 'none', 'zero', '?']);
  expect(idsOf(sortHoldings(list, WEIGHT, 'ASC'))).toEqual(['b', 'c', 'a', 'none', 'zero', '?']);
  expect(list).toEqual(given);
  const named = ['Élan', 'Zebra', 'apple'].map((dateAdded) => holding(dateAdded, 0, { dateAdded }));
  expect(idsOf(sortHoldings(named, 'dateAdded', 'ASC'))).toEqual(['apple', 'Élan', 'Zebra']);
});

const byWeight = { key: WEIGHT, displayName: 'Weight', uiVariant: 'UiHoldingItemWeight' } as HoldingSortKey;

test('a list sorted by weight shows the value of cash, and hides a weight of zero', () => {
  const variants: [Holding, string][] = [
    [failed, 'UiHoldingItemError'],
    [holding('a', 0), 'UiHoldingItemHidden'],
    [holding('a'), 'UiHoldingItemWeight'],
    [cash(), 'UiHoldingItemCashValue'],
    [cash(0.1), 'UiHoldingItemWeight'],
  ];
  for (const [given, variant] of variants) expect(getUiVariant(given, byWeight)).toBe(variant);
});
