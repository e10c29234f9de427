import { createContext, useContext, useSyncExternalStore } from 'react';

import {
  computeDestinationPercentages,
  computeDestinationsFromStrategyAmount,
  computeDestinationsFromTotalAmount,
  sumDestinationsAmount,
} from '../engine/mix';
import type { FundingDestination } from '../shared/fundingState';

const amountIn = (rows: FundingDestination[], strategyKey: string) =>
  rows.find(({ destination }) => destination === strategyKey)?.amount ?? 0;

const emptyRow = (destination: string): FundingDestination => ({ destination, amount: 0, percent: 0 });

const withRow = (rows: FundingDestination[], strategyKey: string) =>
  rows.some(({ destination }) => destination === strategyKey) ? rows : [...rows, emptyRow(strategyKey)];

/** The last of the rows with one key counts. */
const withoutTwins = (rows: FundingDestination[]) => [...new Map(rows.map((row) => [row.destination, row])).values()];

/**
 * A split while it is changed. It lies outside the page's state, so that a key in one amount draws that amount and the
 * sum again, not everything.
 */
export const createDraft = (destinations: FundingDestination[]) => {
  // A new total is always shared out by these: from total to total, roundings would add up.
  let basis = withoutTwins(destinations);
  let rows = basis;
  const listeners = new Set<() => void>();
  const change = (next: FundingDestination[]) => {
    rows = next;
    for (const listener of listeners) listener();
  };

  return {
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    getRows: () => rows,
    getAmount: (strategyKey: string) => amountIn(rows, strategyKey),
    getTotal: () => sumDestinationsAmount(rows),

    reset: (next: FundingDestination[]) => {
      basis = withoutTwins(next);
      change(basis);
    },
    setAmount: (strategyKey: string, amount: number) => {
      if (amountIn(rows, strategyKey) === amount) return;
      basis = computeDestinationsFromStrategyAmount(withRow(rows, strategyKey), strategyKey, amount);
      change(basis);
    },
    /** With nothing to share it out by, a total goes to the first strategy that is shown. */
    setTotal: (total: number, shownKeys: string[]) => {
      if (sumDestinationsAmount(rows) === total) return;
      const isEmpty = basis.every(({ amount, percent }) => !amount && !percent);
      const first = basis.find(({ destination }) => shownKeys.includes(destination))?.destination ?? shownKeys[0];
      change(
        isEmpty && first !== undefined
          ? withRow(basis, first).map((row) => (row.destination === first ? { ...row, amount: total } : row))
          : computeDestinationsFromTotalAmount(basis, total),
      );
    },
    /** What is saved: shares that follow from the amounts. */
    finish: () => computeDestinationPercentages(rows),
    differsFrom: (others: FundingDestination[]) => {
      const known = withoutTwins(others);
      return [...rows, ...known].some(
        ({ destination }) => amountIn(rows, destination) !== amountIn(known, destination),
      );
    },
  };
};

export type Draft = ReturnType<typeof createDraft>;

export const DraftContext = createContext<Draft>(createDraft([]));

export const useDraft = () => useContext(DraftContext);

export const useDraftAmount = (strategyKey: string) => {
  const { subscribe, getAmount } = useDraft();
  return useSyncExternalStore(subscribe, () => getAmount(strategyKey));
};

export const useDraftRows = () => {
  const { subscribe, getRows } = useDraft();
  return useSyncExternalStore(subscribe, getRows);
};
