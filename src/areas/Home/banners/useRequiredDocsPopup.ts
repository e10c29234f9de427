import { useEffect, useRef } from 'react';

import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';

/** Leads to the page about missing documents, once. It waits for the home to be in front, so that it covers no other page. */
export const useRequiredDocsPopup = (isDue: boolean) => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const wasOpened = useRef(false);
  useEffect(() => {
    if (!isDue) wasOpened.current = false;
    else if (isFocused && !wasOpened.current) {
      wasOpened.current = true;
      dispatch(goto('Upload/RequiredDocsPopup'));
    }
  }, [isDue, isFocused, dispatch]);
};
