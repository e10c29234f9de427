import { CASH_STRATEGY } from '../../Strategy/shared/strategyInfo';
import type { AssetTypesQuery } from '../../../graphql/generated/operations';

type AssetType = NonNullable<NonNullable<AssetTypesQuery['assetTypes']>[number]>;
type Strategy = NonNullable<NonNullable<AssetType['strategies']>[number]>;

type ReportRow = { changeDollars?: number | null; changePercent?: number | null };

/** What the service reports of a strategy in which an account is invested. */
export type StrategyReport = {
  strategyKey: string;
  value?: number | null;
  reports?: Partial<Record<string, ReportRow[] | null>> | null;
};

type Figures = { value?: number; changeDollars?: number; changePercent?: number };

/** Absent figures are not known. */
type StrategyEntry = Strategy & Figures & { loading: boolean; error?: string };
type AssetTypeEntry = Omit<AssetType, 'strategies'> & Figures & { strategies: StrategyEntry[] };
type AssetTypeSummary = Figures & { assetTypes: AssetTypeEntry[] };

const byValue = (a: Figures, b: Figures) => (b.value ?? 0) - (a.value ?? 0);

/** The largest first. In place. */
export const sortByValueAndDisplayName = <Item extends Figures & { displayName?: string | null }>(items: Item[]) =>
  items.sort((a, b) => byValue(a, b) || (a.displayName ?? '').localeCompare(b.displayName ?? ''));

/** The largest first. In place. */
export const sortByValueAndOrder = <Item extends Figures & { order?: number | null }>(items: Item[]) =>
  items.sort((a, b) => byValue(a, b) || (a.order ?? 0) - (b.order ?? 0));

const figuresOf = ({ value, reports }: StrategyReport, period: string): Figures => {
  const row = reports && Object.hasOwn(reports, period) ? reports[period]?.at(-1) : undefined;
  return {
    value: value ?? undefined,
    changeDollars: row?.changeDollars ?? undefined,
    changePercent: row?.changePercent ?? undefined,
  };
};

/** The change is measured against the start of the period; against nothing it can't be. */
const totalOf = (parts: Figures[]): Figures => {
  const value = parts.reduce((sum, part) => sum + (part.value ?? 0), 0);
  const changeDollars = parts.reduce((sum, part) => sum + (part.changeDollars ?? 0), 0);
  const before = value - changeDollars;
  return { value, changeDollars, changePercent: before === 0 ? undefined : changeDollars / before };
};

type Known = {
  assetTypes: AssetTypesQuery['assetTypes'];
  /** Undefined: not known, as is the cash of an account that the store doesn't have. */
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

  // What the service lists under no asset type is the investor's money all the same.
  const listed = new Set(entries.flatMap(({ strategies }) => strategies.map(({ strategyKey }) => strategyKey)));
  const unlisted = [...byKey.values()].filter(
    ({ strategyKey }) => strategyKey !== CASH_STRATEGY && !listed.has(strategyKey),
  );
  const cashAside = listed.has(CASH_STRATEGY) ? [] : [{ value: cash }];
  const all = [...entries, ...unlisted.map((report) => figuresOf(report, period)), ...cashAside];
  return { assetTypes: sortByValueAndOrder(entries), ...(isKnown && totalOf(all)) };
};
