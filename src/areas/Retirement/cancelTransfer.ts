import { refetchActive } from '../../core/graphql/refetchActive';
import { goto } from '../../core/navigation/commands';
import { gotoHomeTab } from '../../core/navigation/places';
import { getPageKey } from '../../core/navigation/queries';
import { whileHere } from '../../core/navigation/whileHere';
import { DELETE } from '../../core/rest/client';
import { pathSegment } from '../../core/rest/pathSegment';
import { SessionEnded } from '../../core/session';
import { eventBus } from '../../core/store/eventBus';
import { logFailure } from '../../core/store/logFailure';
import { tellFailure } from '../../core/store/tellFailure';
import type { Thunk } from '../../core/store/types';
import { change } from '../../core/submission/change';
import { submitOnce } from '../../core/submission/guard';
import { accepted, Refusal } from '../../core/submission/judge';
import { checkBeforeRetryText } from '../../core/submission/lostAnswer';
import { MAY_REPEAT } from '../../core/timeLimits';
import { RetirementErrorPageType } from '../../graphql/generated/schema';
import { forgetRolloverStep } from './pages/useRolloverStep';

const errorPage = { errorPage: { pageType: RetirementErrorPageType.GENERIC } };

/** Cancels a pending account transfer. */
export const cancelTransfer =
  (controlNumber: unknown): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    submitOnce(async () => {
      const page = getPageKey(getState().nav);
      const path = `/rollover/cancel-acats/${pathSegment(String(controlNumber))}`;
      const moveOn = dispatch(whileHere());
      try {
        await change({
          send: async () => accepted(await DELETE(path, MAY_REPEAT)),
          unknown: checkBeforeRetryText('your transfer may be canceled already'),
        });
        void logFailure(Promise.resolve(dispatch(eventBus.trigger('transfer/canceled'))));
        dispatch(moveOn(gotoHomeTab()));
      } catch (error) {
        if (error instanceof SessionEnded) return;
        if (error instanceof Refusal) {
          dispatch(moveOn(goto('IRARolloverNavigateToScreen', { params: errorPage })));
          return;
        }
        tellFailure(error);
        void logFailure(refetchActive('RetirementRolloverReceipt'));
      }
      // The page refetches the transfer's state.
      if (page) dispatch(forgetRolloverStep(page));
    });
