import { refetchActive } from '../../core/graphql/refetchActive';
import { goto } from '../../core/navigation/commands';
import { ifStillOnPage } from '../../core/navigation/ifStillOnPage';
import { gotoHomeTab } from '../../core/navigation/places';
import { getPageKey } from '../../core/navigation/queries';
import { DELETE } from '../../core/rest/client';
import { pathSegment } from '../../core/rest/pathSegment';
import { SessionEnded } from '../../core/session';
import { eventBus } from '../../core/store/eventBus';
import { logFailure } from '../../core/store/logFailure';
import { showError } from '../../core/store/showError';
import type { Thunk } from '../../core/store/types';
import { change } from '../../core/submission/change';
import { accepted, Refusal } from '../../core/submission/judge';
import { checkBeforeRetryText } from '../../core/submission/lostAnswer';
import { submitOnce } from '../../core/submission/submitOnce';
import { SAFE_TO_RETRY } from '../../core/timeLimits';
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
      const moveOn = dispatch(ifStillOnPage());
      try {
        await change({
          send: async () => accepted(await DELETE(path, SAFE_TO_RETRY)),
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
        showError(error);
        void logFailure(refetchActive('RetirementRolloverReceipt'));
      }
      // The page refetches the transfer's state.
      if (page) dispatch(forgetRolloverStep(page));
    });
