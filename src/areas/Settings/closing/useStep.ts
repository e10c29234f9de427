import { useEffect } from 'react';

import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';
import { closeAccount } from './closeAccount';
import type { CloseAccountScreen } from './closeAccountState';

/** Redirects a page that doesn't fit the state of the flow, also on a later return to it. */
export const useStep = (page: CloseAccountScreen) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const redirect = useSelector((state) => closeAccount.getRedirect(state, page));
  useEffect(() => {
    if (isFocused && redirect) dispatch(closeAccount.replacePage(page, redirect));
  }, [isFocused, page, redirect, dispatch]);
};
