import { useDispatch } from '../../../core/store/hooks';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';
import { fetchReferrals } from '../shared/referrals';

/** Refetches the referrals each time the page is shown, because claimable rewards also change elsewhere. */
export const useFreshReferrals = () => {
  const dispatch = useDispatch();
  useRefreshWhenShown(() => dispatch(fetchReferrals()));
};
