import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';

/** Retries a load. `isAsking` is true while it runs. */
export const useAskAgain = (load: () => unknown) => {
  const [isAsking, setAsking] = useState(false);
  const askAgain = async () => {
    setAsking(true);
    await logFailure(load(), 'It is still missing');
    setAsking(false);
  };
  return { isAsking, askAgain };
};
