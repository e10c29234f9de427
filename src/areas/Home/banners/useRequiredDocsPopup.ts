import { useEffect } from 'react';

import { goto } from '../../../core/navigation/commands';
import { currentSession } from '../../../core/session';
import { useDispatch } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';

/** Not kept in the home, which is drawn anew after each unlock. */
let openedIn: number | undefined;

/** Leads to the page about missing documents, once. It waits for the home to be in front, so that it covers no other page. */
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
