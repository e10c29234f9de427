import { useEffect, useState } from 'react';

import { FullScreenLoadingModal } from '../shared/FullScreenLoadingModal';

type LateLoadingModalProps = { after: number; handleExit: () => void };

/**
 * Loading state that only appears after a delay. Keep the delay short: the page below doesn't react to touches
 * meanwhile.
 */
export const LateLoadingModal = ({ after, handleExit }: LateLoadingModalProps) => {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, after, true);
    return () => clearTimeout(timer);
  }, [after]);
  return isLate && <FullScreenLoadingModal handleExit={handleExit} />;
};
