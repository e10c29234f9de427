import { useEffect, useState } from 'react';

import { screen } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';

type PromoDrawerState = { isLoading: boolean; isDue: boolean; onExit: () => void };

/** A drawer over the whole app that shows once the promotion is known, and leaves at once when there is nothing to show. */
export const usePromoDrawer = (name: string, { isLoading, isDue, onExit }: PromoDrawerState) => {
  const dispatch = useDispatch();
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => {
    if (isDue) void dispatch(screen(name));
    else if (!isLoading) onExit();
    // oxlint-disable-next-line react/exhaustive-deps -- once it is known whether there is something to show
  }, [isDue, isLoading]);
  const close = () => {
    setIsOpen(false);
    onExit();
  };
  return { isOpen, close };
};
