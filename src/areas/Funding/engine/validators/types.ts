import type { Dispatch, StoreState } from '../../../../core/store/types';
import type { FundingV3State } from '../../shared/fundingState';

/** Whether a flow stops at a route, given what it knows now. */
export type FundingRouteValidator = (
  state: FundingV3State,
  store: StoreState,
  dispatch: Dispatch,
) => boolean | Promise<boolean>;
