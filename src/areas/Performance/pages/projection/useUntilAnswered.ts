import { useEffect } from 'react';

import { retryUntilAnswered } from '../../../../core/retryUntilAnswered';

interface Query {
  data?: unknown;
  error?: unknown;
  refetch: () => Promise<unknown>;
}

/** Retries after a failure until there is data: the page has no retry button. */
export const useUntilAnswered = ({ data, error, refetch }: Query) => {
  const isMissing = !data && Boolean(error);
  useEffect(() => {
    if (!isMissing) return undefined;
    let isWanted = true;
    retryUntilAnswered(
      () => isWanted,
      () => refetch(),
    );
    return () => {
      isWanted = false;
    };
  }, [isMissing, refetch]);
};
