import { useEffect, useEffectEvent, useState } from 'react';

import { currentSession } from '../../../core/session';
import type { FundingV3State } from '../shared/fundingState';
import { usePageMemory } from '../shared/usePageMemory';

const begin = ({ amount = 0 }: FundingV3State) => ({ typed: amount });

/** What is being typed. The store hears of it only when the page is taken away, as by the lock. */
export const useTypedAmount = () => {
  const [{ typed }, remember] = usePageMemory(begin);
  const [amount, setAmount] = useState(typed);
  const [session] = useState(currentSession);
  const keep = useEffectEvent(() => {
    if (session === currentSession()) remember({ typed: amount });
  });
  useEffect(() => () => keep(), []);
  return [amount, setAmount] as const;
};
