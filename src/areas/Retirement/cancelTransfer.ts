import { refetchActive } from '../../core/graphql/refetchActive';
import { goto } from '../../core/navigation/commands';
import { gotoHomeTab } from '../../core/navigation/places';
import { whileHere } from '../../core/navigation/whileHere';
import { DELETE, type Reply } from '../../core/rest/client';
import { pathSegment } from '../../core/rest/pathSegment';
import { inSession, SessionEnded } from '../../core/session';
import { eventBus } from '../../core/store/eventBus';
import { logFailure } from '../../core/store/logFailure';
import { tellFailure } from '../../core/store/tellFailure';
import type { Thunk } from '../../core/store/types';
import { submitOnce } from '../../core/submission/guard';
import { MAY_REPEAT } from '../../core/timeLimits';
import { RetirementErrorPageType } from '../../graphql/generated/schema';

const errorPage = { errorPage: { pageType: RetirementErrorPageType.GENERIC } };

const cancel = (controlNumber: unknown) =>
  inSession(DELETE<Reply>(`/rollover/cancel-acats/${pathSegment(String(controlNumber))}`, MAY_REPEAT));

/** Calls off the transfer of an account that is still on its way. */
export const cancelTransfer =
  (controlNumber: unknown): Thunk<Promise<void>> =>
  (dispatch) =>
    submitOnce(async () => {
      const moveOn = dispatch(whileHere());
      try {
        const { success } = await cancel(controlNumber);
        if (success) {
          void logFailure(Promise.resolve(dispatch(eventBus.trigger('transfer/canceled'))));
          dispatch(moveOn(gotoHomeTab()));
        } else {
          dispatch(moveOn(goto('IRARolloverNavigateToScreen', { params: errorPage })));
        }
      } catch (error) {
        if (error instanceof SessionEnded) return;
        tellFailure(error);
        // Perhaps it is canceled already: then the page says so.
        void logFailure(refetchActive('RetirementRollover', 'RetirementRolloverReceipt'));
      }
    });
