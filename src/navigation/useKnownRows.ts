import { useEffect, useEffectEvent } from 'react';

import { logFailure } from '../core/store/logFailure';
import { fetchKnownRows } from '../core/submission/activity';
import { isSubmitting as isSubmittingNow, useIsSubmitting } from '../core/submission/guard';
import { useNavigationFocus } from './hooks';

type Options = {
  accountId: string | null | undefined;
  isNeeded: boolean;
  note: (accountId: string, knownRows: string[] | null) => void;
};

/** Notes ahead of the press what has moved already, so that a lost answer can be found out. */
export const useKnownRows = ({ accountId, isNeeded, note }: Options) => {
  const isFocused = useNavigationFocus();
  const isSubmitting = useIsSubmitting();
  const isDue = isNeeded && isFocused && !isSubmitting;
  const tell = useEffectEvent(note);

  useEffect(() => {
    if (!isDue || !accountId) return undefined;
    let isWanted = true;
    // What was noted for an earlier visit may be out of date.
    tell(accountId, null);
    const keep = (rows: string[]) => isWanted && !isSubmittingNow() && tell(accountId, rows);
    void logFailure(fetchKnownRows(accountId).then(keep));
    return () => {
      isWanted = false;
    };
  }, [isDue, accountId]);
};
