import { useEffect } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';
import { closeAccount } from './closeAccount';
import type { CloseAccountScreen } from './closeAccountState';

/** Every page of the flow gives way to where the run stands, also when people come back to it later. */
export const useStep = (page: CloseAccountScreen) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const detour = useSelector((state) => closeAccount.getDetour(state, page));
  useEffect(() => {
    if (isFocused && detour) dispatch(closeAccount.giveWay(page, detour));
  }, [isFocused, page, detour, dispatch]);
};
