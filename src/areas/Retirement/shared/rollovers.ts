import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { getCurrentRoute } from '../../../core/navigation/queries';
import type { Params } from '../../../core/navigation/types';
import { laterActions } from '../../../core/store/laterActions';
import type { StoreState, Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';
import { getFundingState } from '../../Funding/shared/fundingState';

const later = laterFrom(() => import('../later'));

const withIntent = laterActions(later('intent'));
const withCancelling = laterActions(later('cancelTransfer'));

export const submitRolloverIntent = () => withIntent(({ sendRolloverIntent }) => sendRolloverIntent());

export const cancelACATSTransfer = (controlNumber: unknown) =>
  withCancelling(({ cancelTransfer }) => cancelTransfer(controlNumber));

const pagesOfOneAccount = ['IRARolloverNavigateToScreen', 'RetirementRolloverReceipt', 'FundingV3/IRA/RolloverIntro'];

/** The account that the page in front is about, else that of the last funding flow. */
const getReceivingAccountId = (state: StoreState) => {
  const route = getCurrentRoute(state.nav);
  const shown: unknown = route && pagesOfOneAccount.includes(route.routeName) ? route.params?.accountId : undefined;
  const isOwn = admin.getAccounts(state).some(({ accountId }) => accountId === shown);
  return isOwn ? (shown as string) : getFundingState(state).accountId;
};

/** The next page of a rollover, in place of the one in front. */
export const submitACATSTransfer =
  (params?: Params): Thunk =>
  (dispatch, getState) =>
    dispatch(
      goto(
        'IRARolloverNavigateToScreen',
        { params, accountId: getReceivingAccountId(getState()), retirementType: 'IRA' },
        { replace: true },
      ),
    );

/** The next page of a rollover, above the one in front: what was typed there is still there on the way back. */
export const continueIRARollover =
  (params: Params): Thunk =>
  (dispatch, getState) =>
    dispatch(
      goto(
        'IRARolloverNavigateToScreen',
        { params, accountId: getReceivingAccountId(getState()) ?? '', retirementType: 'IRA' },
        { push: true },
      ),
    );
