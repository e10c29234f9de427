import { useEffect, useState } from 'react';

import { screen } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';

type PromoDrawerState = { isLoading: boolean; isDue: boolean; onExit: () => void };

/** Drawer over the whole app. Opens once the promotion is loaded, and exits if there is nothing to show. */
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
