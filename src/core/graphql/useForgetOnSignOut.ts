import { useEffect } from 'react';

import { graphQLClient } from './client';

/** For what lies above all pages and outlives them: runs when an investor leaves, so that the next one sees nothing of theirs. */
export const useForgetOnSignOut = (forget: () => void) => {
  useEffect(() => graphQLClient.onClearStore(async () => forget()), [forget]);
};
