import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';

/** The press that loads what is missing, and whether it is still at it. */
export const useAskAgain = (load: () => unknown) => {
  const [isAsking, setAsking] = useState(false);
  const askAgain = async () => {
    setAsking(true);
    await logFailure(load(), 'It is still missing');
    setAsking(false);
  };
  return { isAsking, askAgain };
};
