import { admin } from '../../../core/accounts/admin';
import { isMFACancelledError } from '../../../core/graphql/errors';
import { SUPPORT_EMAIL } from '../../../core/links';
import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import { SessionEnded } from '../../../core/session';
import { FlowBase } from '../../../core/store/FlowBase';
import { logFailure } from '../../../core/store/logFailure';
import { fixedMessage } from '../../../core/store/messageToShow';
import type { Thunk } from '../../../core/store/types';
import { change } from '../../../core/submission/change';
import { accepted } from '../../../core/submission/judge';
import { checkBeforeRetryText } from '../../../core/submission/lostAnswer';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { showAlert } from '../../../platform/alert';
import { names, reducer, riskProfileInitialState, type RiskProfileState } from './riskProfileState';

const ERROR_MESSAGE = `Sorry, there was an error updating your investment profile, please contact ${SUPPORT_EMAIL}`;

export const MAY_BE_CHANGED = checkBeforeRetryText('your investment profile may be changed already');

export const showProfileError = (error: unknown) => {
  if (error instanceof SessionEnded || isMFACancelledError(error)) return;
  showAlert('Investment Profile Error', fixedMessage(error, ERROR_MESSAGE));
};

/** Changes the financial profile of an account. */
class RiskProfileClass extends FlowBase<RiskProfileState> {
  readonly defaultState = riskProfileInitialState;
  override reducer = reducer;

  getNextScreen() {
    generalLogger.log('Error: trying to reach next screen for risk-profile');
    return null;
  }

  goToRiskProfileEditV2(field: string, accountId: string, onComplete?: () => void) {
    return goto('RiskProfileEditField', { field, accountId, onComplete }, { push: true });
  }

  setTimeHorizon(timeHorizon: string) {
    return this.setState('timeHorizon', timeHorizon);
  }

  clearFlow() {
    return this.setState('flow', undefined);
  }

  /** Never rejects: a failure is shown in an alert. */
  updateRiskRrofileV2(riskProfile: object | undefined, accountId: string): Thunk<Promise<void> | undefined> {
    return (dispatch) => {
      if (!riskProfile) {
        generalLogger.error('Error updating risk profile');
        return undefined;
      }
      const save = async () => {
        const path = `/profile/risk/edit?${new URLSearchParams({ accountId })}`;
        try {
          await change({
            send: async () => accepted(await dispatch(this.POST(path, { riskProfile }, undefined, SAFE_TO_RETRY))),
            unknown: MAY_BE_CHANGED,
          });
        } catch (error) {
          if (error instanceof SessionEnded) return;
          generalLogger.error('Error updating risk profile', accountId, error);
          showProfileError(error);
        }
        // Needed after a failure, too: the service may have saved the change.
        await logFailure(dispatch(admin.fetchProfiles()), 'The changed profile could not be loaded');
      };
      return save();
    };
  }
}

export const riskProfile = new RiskProfileClass(...names);
