import { useEffect, useEffectEvent, useState } from 'react';

type Typed = { typed: number };

/** Amount being typed. It is written into the page's memory only on unmount, as by the lock. */
export const useTypedAmount = ([{ typed }, remember]: readonly [Typed, (change: Typed) => void, ...unknown[]]) => {
  const [amount, setAmount] = useState(typed);
  const keep = useEffectEvent(() => remember({ typed: amount }));
  useEffect(() => () => keep(), []);
  return [amount, setAmount] as const;
};
