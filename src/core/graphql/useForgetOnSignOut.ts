import { useEffect } from 'react';

import { graphQLClient } from './client';

/** For components that stay mounted after a log-out: clears their data so that the next investor doesn't see it. */
export const useForgetOnSignOut = (forget: () => void) => {
  useEffect(() => graphQLClient.onClearStore(async () => forget()), [forget]);
};
