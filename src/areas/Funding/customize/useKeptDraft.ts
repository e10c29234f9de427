import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { usePageMemory } from '../../../navigation/pageMemory';
import type { FundingDestination } from '../shared/fundingState';
import { createDraft } from './draft';

type Memory = {
  /** Unsaved rows, and the flow's split that they started from. */
  unsaved?: { rows: FundingDestination[]; initialRows: FundingDestination[] | undefined };
};

const begin = (): Memory => ({});

/** A draft of the flow's split that survives the lock. Call `forget` when it is saved or discarded. */
export const useKeptDraft = (destinations: FundingDestination[] | undefined) => {
  const [{ unsaved }, remember] = usePageMemory(begin, { key: 'draft' });
  const [draft] = useState(() =>
    createDraft((unsaved?.initialRows === destinations ? unsaved?.rows : undefined) ?? destinations ?? []),
  );
  const initialRows = useRef(destinations);
  useEffect(() => {
    if (initialRows.current === destinations) return;
    initialRows.current = destinations;
    draft.reset(destinations ?? []);
  }, [draft, destinations]);

  const isDone = useRef(false);
  const saveDraft = useEffectEvent(() =>
    remember({ unsaved: isDone.current ? undefined : { rows: draft.getRows(), initialRows: destinations } }),
  );
  useEffect(() => () => saveDraft(), []);
  const forget = () => {
    isDone.current = true;
  };
  return { draft, forget };
};
