import { useEffect, useState } from 'react';
import type { Observable } from 'rxjs';

import { generalLogger } from '../../../../core/reporting/loggers';

/** The latest value of a stream. */
export const useStream = <Value>(stream$: Observable<Value>, first: Value, name: string) => {
  const [value, setValue] = useState(first);
  useEffect(() => {
    const subscription = stream$.subscribe({
      next: (next) => setValue(next),
      error: (error) => generalLogger.error(`Error in ${name} subscriber`, error),
    });
    return () => subscription.unsubscribe();
  }, [stream$, name]);
  return value;
};
