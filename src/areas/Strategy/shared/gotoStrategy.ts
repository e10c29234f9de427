import { goto } from '../../../core/navigation/commands';
import { getPageBelowModals } from '../../../core/navigation/queries';
import type { RouteParams } from '../../../core/navigation/routes';
import { createLatestRequest } from '../../../core/overlappingRequests';
import { generalLogger } from '../../../core/reporting/loggers';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { promiseTimeout } from '../../../utils/promiseTimeout';
import { canViewStrategyDetail, CASH_STRATEGY, fetchStrategyInfoSlim } from './strategyInfo';

const COMING_SOON =
  'More details will be made available here on public release.  In the interim, please reference the Prospectus for more information.';

/** Longest wait for the strategy list, which says which strategies have a page. In milliseconds. */
const LIST_TIMEOUT = 3000;

const waiting = createLatestRequest();

type Options = Parameters<typeof goto<'Strategy'>>[2];

/** Opens the page of a strategy, or says that it is not available yet. Never navigate there directly. */
export const gotoStrategy =
  (
    strategyKey: string,
    params: RouteParams['Strategy/CashV2'] & Partial<RouteParams['Strategy']> = {},
    options: Options = {},
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The list may not be loaded yet, or be older than the strategy's release.
    if (!dispatch(canViewStrategyDetail(strategyKey))) {
      const isLatest = waiting.begin();
      const getPage = () => getPageBelowModals(getState().nav)?.key;
      const page = getPage();
      await logFailure(
        promiseTimeout(LIST_TIMEOUT, dispatch(fetchStrategyInfoSlim())),
        'The list of strategies could not be renewed',
      );
      // The investor may have pressed again or opened another page meanwhile.
      if (!isLatest() || page !== getPage()) return;
    }
    if (!dispatch(canViewStrategyDetail(strategyKey))) {
      generalLogger.log(`The page of ${strategyKey} may not be opened`);
      showAlert('Coming Soon', COMING_SOON);
      return;
    }
    generalLogger.log(`Going to ${strategyKey} for account ${params.accountId}`);
    if (strategyKey === CASH_STRATEGY) dispatch(goto('Strategy/CashV2', params, options));
    else dispatch(goto('Strategy', { strategyKey, ...params }, options));
  };
