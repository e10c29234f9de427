import { ifDepositPermitted } from '../../../core/accounts/permittedStarts';
import { lazyActions } from '../../../core/store/lazyActions';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';
import type { FundingV3State } from './fundingState';

/** Start options of a flow. The service sends null for an undecided account. */
export type FundingStart = Omit<FundingV3State, 'flowType' | 'accountId'> & { accountId?: string | null };

const later = lazyFrom(() => import('../later'));

const withEngine = lazyActions(later('engine'));

/**
 * Starts a funding flow on its first needed page. Shows an error before it rejects, so that most callers can use
 * `openFundingFlow`.
 */
export const startFundingFlow = (flowType: string, options: FundingStart = {}): Thunk<Promise<unknown>> =>
  ifDepositPermitted(
    withEngine(({ start }) => start(flowType, options)),
    options.accountId,
  );

/** Starts a funding flow from a press or a link. Never rejects: errors are logged. */
export const openFundingFlow =
  (flowType: string, options?: FundingStart): Thunk<Promise<void>> =>
  (dispatch) =>
    logFailure(dispatch(startFundingFlow(flowType, options)), 'A funding flow could not start');
