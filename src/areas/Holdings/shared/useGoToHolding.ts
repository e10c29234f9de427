import { goto } from '../../../core/navigation/commands';
import { useDispatch } from '../../../core/store/hooks';

export const useGoToHolding = () => {
  const dispatch = useDispatch();
  const goToHolding = ({ holdingInfoId }: { holdingInfoId: string }) => {
    dispatch(goto('Holding', { holdingInfoId }));
  };
  return { goToHolding };
};
