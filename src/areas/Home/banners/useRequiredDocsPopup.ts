import { useEffect } from 'react';

import { goto } from '../../../core/navigation/commands';
import { currentSession } from '../../../core/session';
import { useDispatch } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';

/** Kept outside the home, which mounts again after each unlock. */
let openedIn: number | undefined;

/** Opens the page about missing documents once, as soon as the home has the focus. */
export const useRequiredDocsPopup = (isDue: boolean, mayOpen = true) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  useEffect(() => {
    if (!isDue) openedIn = undefined;
    else if (mayOpen && isFocused && openedIn !== currentSession()) {
      openedIn = currentSession();
      dispatch(goto('Upload/RequiredDocsPopup'));
    }
  }, [isDue, mayOpen, isFocused, dispatch]);
};
