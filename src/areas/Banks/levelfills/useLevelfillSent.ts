import { useEffect } from 'react';

import { accountAdmin } from '../../../core/accounts/accountAdmin';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { useNavigationFocus } from '../../../navigation/hooks';
import { levelfills } from './levelfills';

/** Whether the page rests, as all was sent. Who comes back to it after that is led on. */
export const useLevelfillSent = () => {
  const dispatch = useDispatch();
  const isFocused = useNavigationFocus();
  const isDone = useSelector((state) => state.levelfills.submission === 'done');
  useEffect(() => {
    if (isFocused && isDone) dispatch(accountAdmin.gotoTransfers());
  }, [isFocused, isDone, dispatch]);
  return useSelector((state) => levelfills.isResting(state));
};
