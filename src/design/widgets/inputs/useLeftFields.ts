import { useState } from 'react';

/** Tracks which fields have lost focus, so that errors don't appear during typing. */
export const useLeftFields = <Name extends string>() => {
  const [left, setLeft] = useState<ReadonlySet<Name>>(new Set());
  const leave = (name: Name) => setLeft((names) => (names.has(name) ? names : new Set(names).add(name)));
  return { wasLeft: (name: Name) => left.has(name), leave };
};
