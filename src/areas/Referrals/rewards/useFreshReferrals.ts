import { useDispatch } from '../../../core/store/hooks';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';
import { fetchReferrals } from '../shared/referrals';

/** What can be claimed, and what stands in the way, changes elsewhere: asked for whenever people come to the page. */
export const useFreshReferrals = () => {
  const dispatch = useDispatch();
  useRefreshWhenShown(() => dispatch(fetchReferrals()));
};
