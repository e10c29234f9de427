import { useState } from 'react';

/** The last known value: later responses may lack it. */
export const useLastKnown = <Value>(value: Value | null | undefined) => {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
};
