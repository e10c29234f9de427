import { startDeposit } from '../../../core/accounts/permittedStarts';
import { laterActions } from '../../../core/store/laterActions';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';
import type { FundingV3State } from './fundingState';

/** What is known when a flow starts. The service sends null for an account that it leaves open. */
export type FundingStart = Omit<FundingV3State, 'flowType' | 'accountId'> & { accountId?: string | null };

const later = laterFrom(() => import('../later'));

const withEngine = laterActions(later('engine'));

/**
 * Starts a flow that puts money in, with the first page that is needed. A failure has been told to the investor when
 * it rejects. Most starts have nothing to add to that: they use `openFundingFlow`.
 */
export const startFundingFlow = (flowType: string, options: FundingStart = {}): Thunk<Promise<unknown>> =>
  startDeposit(
    withEngine(({ start }) => start(flowType, options)),
    options.accountId,
  );

/** The same for presses and links: a failure is only logged. */
export const openFundingFlow =
  (flowType: string, options?: FundingStart): Thunk<Promise<void>> =>
  (dispatch) =>
    logFailure(dispatch(startFundingFlow(flowType, options)), 'A funding flow could not start');
