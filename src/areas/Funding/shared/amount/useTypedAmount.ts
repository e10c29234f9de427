import { useEffect, useEffectEvent, useState } from 'react';

type Typed = { typed: number };

/** What is being typed. The page's memory hears of it only when the page is taken away, as by the lock. */
export const useTypedAmount = ([{ typed }, remember]: readonly [Typed, (change: Typed) => void, ...unknown[]]) => {
  const [amount, setAmount] = useState(typed);
  const keep = useEffectEvent(() => remember({ typed: amount }));
  useEffect(() => () => keep(), []);
  return [amount, setAmount] as const;
};
