import { goto } from '../../../core/navigation/commands';
import type { Params } from '../../../core/navigation/types';
import { lazyActions } from '../../../core/store/lazyActions';
import type { Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';
import { getReceivingAccountId } from '../receivingAccount';

const later = lazyFrom(() => import('../later'));

const withIntent = lazyActions(later('intent'));
const withCancelling = lazyActions(later('cancelTransfer'));

export const submitRolloverIntent = () => withIntent(({ sendRolloverIntent }) => sendRolloverIntent());

export const cancelACATSTransfer = (controlNumber: unknown) =>
  withCancelling(({ cancelTransfer }) => cancelTransfer(controlNumber));

/** Starts the transfer. Its page replaces the current one. */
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

/** Opens the next page of a rollover above the current one, whose inputs are kept for the way back. */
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
