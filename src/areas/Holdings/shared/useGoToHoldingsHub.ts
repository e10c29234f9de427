import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';

export const useGoToHoldingsHub = () => {
  const dispatch = useDispatch();
  const goToHoldingsHub = () => dispatch(goto('HoldingsHub', {}));
  return { goToHoldingsHub };
};
