import { compareTexts } from '../../../core/format/compareTexts';
import type { AssetTypesQuery } from '../../../graphql/generated/operations';
import { ownValue } from '../../../utils/json';
import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';

type AssetType = NonNullable<NonNullable<AssetTypesQuery['assetTypes']>[number]>;
type Strategy = NonNullable<NonNullable<AssetType['strategies']>[number]>;

type ReportRow = { changeDollars?: number | null; changePercent?: number | null };

/** Report of the service about one strategy of an account. */
export type StrategyReport = {
  strategyKey: string;
  value?: number | null;
  reports?: Partial<Record<string, ReportRow[] | null>> | null;
};

type Figures = { value?: number; changeDollars?: number; changePercent?: number };

/** Undefined figures are unknown, not zero. */
type StrategyEntry = Strategy & Figures & { loading: boolean; error?: string };
type AssetTypeEntry = Omit<AssetType, 'strategies'> & Figures & { strategies: StrategyEntry[] };
type AssetTypeSummary = Figures & { assetTypes: AssetTypeEntry[] };

const byValue = (a: Figures, b: Figures) => (b.value ?? 0) - (a.value ?? 0);

/** Sorts in place, largest first. */
export const sortByValueAndDisplayName = <Item extends Figures & { displayName?: string | null }>(items: Item[]) =>
  items.sort((a, b) => byValue(a, b) || compareTexts(a.displayName ?? '', b.displayName ?? ''));

/** Sorts in place, largest first. */
export const sortByValueAndOrder = <Item extends Figures & { order?: number | null }>(items: Item[]) =>
  items.sort((a, b) => byValue(a, b) || (a.order ?? 0) - (b.order ?? 0));

const figuresOf = ({ value, reports }: StrategyReport, period: string): Figures => {
  const row = ownValue(reports, period)?.at(-1);
  return {
    value: value ?? undefined,
    changeDollars: row?.changeDollars ?? undefined,
    changePercent: row?.changePercent ?? undefined,
  };
};

/** The percentage is relative to the value at the start of the period. Undefined when that was zero. */
const totalOf = (parts: Figures[]): Figures => {
  const value = parts.reduce((sum, part) => sum + (part.value ?? 0), 0);
  const changeDollars = parts.reduce((sum, part) => sum + (part.changeDollars ?? 0), 0);
  const before = value - changeDollars;
  return { value, changeDollars, changePercent: before === 0 ? undefined : changeDollars / before };
};

type Known = {
  assetTypes: AssetTypesQuery['assetTypes'];
  /** Undefined while unknown, like the cash of an account that is missing in the store. */
  reports?: StrategyReport[];
  cash?: number;
  period: string;
  loading: boolean;
  error?: string;
};

export const summarize = ({ assetTypes, reports, cash, period, loading, error }: Known): AssetTypeSummary => {
  const isKnown = reports !== undefined && cash !== undefined;
  const byKey = new Map(reports?.map((report) => [report.strategyKey, report]));

  const entryOf = (strategy: Strategy): StrategyEntry => {
    if (strategy.strategyKey === CASH_STRATEGY) return { ...strategy, value: cash, loading: false };
    const report = byKey.get(strategy.strategyKey);
    return { ...strategy, ...(report && figuresOf(report, period)), loading, error };
  };
  const entries = (assetTypes ?? []).flatMap((assetType): AssetTypeEntry[] => {
    if (!assetType) return [];
    const strategies = (assetType.strategies ?? []).flatMap((strategy) => (strategy ? [entryOf(strategy)] : []));
    const total = isKnown ? totalOf(strategies) : {};
    return [{ ...assetType, ...total, strategies: sortByValueAndDisplayName(strategies) }];
  });

  // Strategies without an asset type still count towards the total.
  const listed = new Set(entries.flatMap(({ strategies }) => strategies.map(({ strategyKey }) => strategyKey)));
  const unlisted = [...byKey.values()].filter(
    ({ strategyKey }) => strategyKey !== CASH_STRATEGY && !listed.has(strategyKey),
  );
  const cashAside = listed.has(CASH_STRATEGY) ? [] : [{ value: cash }];
  const all = [...entries, ...unlisted.map((report) => figuresOf(report, period)), ...cashAside];
  return { assetTypes: sortByValueAndOrder(entries), ...(isKnown && totalOf(all)) };
};
