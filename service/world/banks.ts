import type { Bank } from './types.ts';

/** A bank has two ids, and the app may send either. */
export const sourceIdOf = ({ id }: Bank) => `source-${id}`;

export const isNamed = (name: string | null | undefined) => (bank: Bank) =>
  bank.id === name || sourceIdOf(bank) === name;
