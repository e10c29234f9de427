import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import { SessionEnded } from '../../../core/session';
import { FlowBase } from '../../../core/store/FlowBase';
import type { Thunk } from '../../../core/store/types';
import { SUPPORT_EMAIL } from '../../../core/links';
import { names, reducer, riskProfileInitialState, type RiskProfileState } from './riskProfileState';

const ERROR_MESSAGE = `Sorry, there was an error updating your investment profile, please contact ${SUPPORT_EMAIL}`;

/** Changes the financial profile of an account. */
class RiskProfileClass extends FlowBase<RiskProfileState> {
  readonly defaultState = riskProfileInitialState;
  readonly screens = ['RiskProfileEditField'] as const;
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

  /** Never rejects: whoever waits for it goes on after the alert. */
  updateRiskRrofileV2(riskProfile: object | undefined, accountId: string): Thunk<Promise<void> | undefined> {
    return (dispatch) => {
      if (!riskProfile) {
        generalLogger.error('Error updating risk profile');
        return undefined;
      }
      const save = async () => {
        try {
          const path = `/profile/risk/edit?${new URLSearchParams({ accountId })}`;
          const reply = await dispatch(this.POST(path, { riskProfile }));
          if (reply?.success) return await dispatch(admin.fetchProfiles());
          generalLogger.error('Error updating risk profile', accountId, reply?.errorMsg);
        } catch (error) {
          if (error instanceof SessionEnded) return undefined;
        }
        return this.alert('Investment Profile Error', ERROR_MESSAGE);
      };
      return save();
    };
  }
}

export const riskProfile = new RiskProfileClass(...names);
