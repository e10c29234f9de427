import { hasPageOfKind } from '../../../core/navigation/queries';
import { useNavState } from '../../../navigation/hooks';
import { isFundingRoute } from '../engine/routes.data';

/** Whether a deposit is under way, be it beneath other pages or a modal: beginning another would throw it away. */
export const useIsMidFundingFlow = () => hasPageOfKind(useNavState(), isFundingRoute);
