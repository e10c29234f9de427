import type { Bank } from './types.ts';

/** A bank has two ids. The app names it by either, and must not take one for the other. */
export const sourceIdOf = ({ id }: Bank) => `source-${id}`;

export const isNamed = (name: string | null | undefined) => (bank: Bank) =>
  bank.id === name || sourceIdOf(bank) === name;
