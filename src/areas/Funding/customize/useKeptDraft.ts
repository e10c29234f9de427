import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { usePageMemory } from '../../../navigation/pageMemory';
import type { FundingDestination } from '../shared/fundingState';
import { createDraft } from './draft';

type Memory = {
  /** Unsaved rows, and the flow's split that they started from. */
  unsaved?: { rows: FundingDestination[]; basis: FundingDestination[] | undefined };
};

const begin = (): Memory => ({});

/** A draft of the flow's split that outlives the lock. Call `forget` when it is saved or discarded. */
export const useKeptDraft = (destinations: FundingDestination[] | undefined) => {
  const [{ unsaved }, remember] = usePageMemory(begin, { key: 'draft' });
  const [draft] = useState(() =>
    createDraft((unsaved?.basis === destinations ? unsaved?.rows : undefined) ?? destinations ?? []),
  );
  const basis = useRef(destinations);
  useEffect(() => {
    if (basis.current === destinations) return;
    basis.current = destinations;
    draft.reset(destinations ?? []);
  }, [draft, destinations]);

  const isOver = useRef(false);
  const keep = useEffectEvent(() =>
    remember({ unsaved: isOver.current ? undefined : { rows: draft.getRows(), basis: destinations } }),
  );
  useEffect(() => () => keep(), []);
  const forget = () => {
    isOver.current = true;
  };
  return { draft, forget };
};
