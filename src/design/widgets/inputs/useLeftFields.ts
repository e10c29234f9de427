import { useState } from 'react';

/** While somebody is still typing nothing is wrong yet: what is, is told of the fields that were left. */
export const useLeftFields = <Name extends string>() => {
  const [left, setLeft] = useState<ReadonlySet<Name>>(new Set());
  const leave = (name: Name) => setLeft((names) => (names.has(name) ? names : new Set(names).add(name)));
  return { wasLeft: (name: Name) => left.has(name), leave };
};
