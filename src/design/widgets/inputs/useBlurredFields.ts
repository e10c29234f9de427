import { useState } from 'react';

/** Tracks which fields have lost focus, so that errors don't appear during typing. */
export const useBlurredFields = <Name extends string>() => {
  const [blurred, setBlurred] = useState<ReadonlySet<Name>>(new Set());
  const markBlurred = (name: Name) => setBlurred((names) => (names.has(name) ? names : new Set(names).add(name)));
  return { wasBlurred: (name: Name) => blurred.has(name), markBlurred };
};
