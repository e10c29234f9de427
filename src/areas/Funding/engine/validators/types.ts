import type { Dispatch, StoreState } from '../../../../core/store/types';
import type { FundingV3State } from '../../shared/fundingState';

/** Whether a flow shows a route in its present state. */
export type FundingRouteValidator = (
  state: FundingV3State,
  store: StoreState,
  dispatch: Dispatch,
) => boolean | Promise<boolean>;
