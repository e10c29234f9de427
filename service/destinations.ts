import type { Part } from './world/types.ts';

// The parts of a movement, as requests and replies write them.

export interface DestinationInput {
  destination: string;
  amount: number;
  percent: number;
}

/** Computes percentages from the amounts, because some callers send percentages as amounts. */
export const toParts = (destinations: DestinationInput[]): Part[] => {
  const total = destinations.reduce((sum, { amount }) => sum + amount, 0);
  return destinations.map(({ destination, amount }) => ({
    strategy: destination,
    amount,
    percent: total ? amount / total : 1 / destinations.length,
  }));
};

export const toDestinations = (id: string, parts: Part[]) =>
  parts.map(({ strategy, ...part }) => ({ id: `${id}:${strategy}`, destination: strategy, ...part }));
