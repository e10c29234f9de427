import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';
import { getReceivingAccountId } from '../receivingAccount';

const later = laterFrom(() => import('../later'));

const withIntent = laterActions(later('intent'));
const withCancelling = laterActions(later('cancelTransfer'));

export const submitRolloverIntent = () => withIntent(({ sendRolloverIntent }) => sendRolloverIntent());

export const cancelACATSTransfer = (controlNumber: unknown) =>
  withCancelling(({ cancelTransfer }) => cancelTransfer(controlNumber));

/** The next page of a rollover, in place of the one in front. */
export const submitACATSTransfer =
  (params?: Params): Thunk =>
  (dispatch, getState) =>
    dispatch(
      goto(
        'IRARolloverNavigateToScreen',
        { params, accountId: getReceivingAccountId(getState()), retirementType: 'IRA', startsTransfer: true },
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
