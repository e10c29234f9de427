import { hasPageOfKind } from '../../../core/navigation/queries';
import { useNavState } from '../../../navigation/hooks';
import { isFundingRoute } from '../engine/routes.data';

/** Whether a deposit flow is open, even beneath other pages or a modal. Starting another one would discard it. */
export const useIsMidFundingFlow = () => hasPageOfKind(useNavState(), isFundingRoute);
