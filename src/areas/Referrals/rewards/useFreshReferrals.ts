import { useEffect } from 'react';

import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { useNavigationFocus } from '../../../navigation/hooks';
import { fetchReferrals } from '../shared/referrals';

/** What can be claimed, and what stands in the way, changes elsewhere: asked for whenever the page comes to the front. */
export const useFreshReferrals = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  useEffect(() => {
    if (isFocused) void logFailure(dispatch(fetchReferrals()));
  }, [isFocused, dispatch]);
};
