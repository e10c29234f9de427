import { useEffect, useState } from 'react';

import { FullScreenLoadingModal } from '../shared/FullScreenLoadingModal';

type LateLoadingModalProps = { after: number; handleExit: () => void };

/** For what is mostly there at once: the page beneath takes no touches meanwhile, so it must not seem frozen for long. */
export const LateLoadingModal = ({ after, handleExit }: LateLoadingModalProps) => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, after, true);
    return () => clearTimeout(timer);
  }, [after]);
  return isLate && <FullScreenLoadingModal handleExit={handleExit} />;
};
