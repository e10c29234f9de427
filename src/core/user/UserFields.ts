import { trackEvent } from '../analytics/facade';
import { enablePush } from '../ports';
import type { Reply } from '../rest/client';
import { pathSegment } from '../rest/pathSegment';
import { Base } from '../store/Base';
import type { Thunk } from '../store/types';
import { SAFE_TO_RETRY } from '../timeLimits';
import { beginMarkingAsSeen } from './seenAnnouncements';
import { getUserSelector, shouldForceLegalAgreements } from './selectors';
import {
  type DefaultAccount,
  type FeatureAnnouncement,
  type Legal,
  type OnboardingInfo,
  userInitialState,
  type UserRecord,
  type UserSettings,
  type UserSliceState,
} from './userState';

/** Data of the signed-in investor, and their changes to it. */
export abstract class UserFields extends Base<UserSliceState> {
  readonly defaultState = userInitialState;

  // Does nothing while no user is loaded.

  setUserField<Field extends keyof UserRecord>(field: Field, value: UserRecord[Field]): Thunk {
    return (dispatch, getState) => {
      const user = getUserSelector(getState());
      if (user) dispatch(this.setState('user', { ...user, [field]: value }));
    };
  }

  setVerified(isVerified: boolean) {
    return this.setUserField('isVerified', isVerified);
  }

  setUserSettingsField<Field extends keyof UserSettings>(field: Field, value: UserSettings[Field]): Thunk {
    return (dispatch, getState) => {
      const settings = getUserSelector(getState())?.settings;
      if (settings) dispatch(this.setUserField('settings', { ...settings, [field]: value }));
    };
  }

  setUserOnboardingField<Field extends keyof OnboardingInfo>(field: Field, value: OnboardingInfo[Field]): Thunk {
    return (dispatch, getState) => {
      const info = getUserSelector(getState())?.onboardingInfo;
      if (info) dispatch(this.setUserField('onboardingInfo', { ...info, [field]: value }));
    };
  }

  setDefaultAccount(choice: DefaultAccount): Thunk<Promise<Reply>> {
    return async (dispatch) => {
      const reply = await dispatch(
        this.POST<{ defaultAccount: DefaultAccount }>('/user/default-account', choice, undefined, SAFE_TO_RETRY),
      );
      if (reply.success && reply.defaultAccount)
        dispatch(this.setUserSettingsField('defaultAccount', reply.defaultAccount));
      return reply;
    };
  }

  acceptLegalAgreements(version: string, callback: () => void): Thunk<Promise<void>> {
    return async (dispatch, getState) => {
      const isForced = shouldForceLegalAgreements(getState());
      const reply = await dispatch(this.POST<Legal>('/user/status/legal', { version }, undefined, SAFE_TO_RETRY));
      if (reply.success) {
        const { version: accepted = version, needsApproval = false } = reply;
        dispatch(this.setUserField('legal', { version: accepted, needsApproval, whatsNew: '' }));
      }
      // An investor who must agree before continuing is let through after a failure; elsewhere that would look like
      // consent.
      if (reply.success || isForced) callback();
      else this.alert('Error', reply.errorMsg || 'Something went wrong');
    };
  }

  /** Returns a new token, which replaces the current one. */
  changePassword(password: string) {
    return this.POST<{ token: string }>('/user/password', { password }, undefined, SAFE_TO_RETRY);
  }

  registerForPush(): Thunk {
    return (dispatch) => {
      void dispatch(trackEvent('push-registered'));
      void enablePush();
    };
  }

  declinePush() {
    return trackEvent('push-declined');
  }

  setFeatureAnnouncement(announcement: FeatureAnnouncement | null) {
    return this.setUserField('featureAnnouncement', announcement);
  }

  setPushNotificationFeatureAnnouncement(announcement: FeatureAnnouncement | null): Thunk {
    return (dispatch) => {
      dispatch(this.setState('pushNotificationFeatureAnnouncement', announcement));
    };
  }

  clearFeatureAnnouncement(): Thunk {
    return (dispatch) => {
      dispatch(this.setPushNotificationFeatureAnnouncement(null));
      dispatch(this.setFeatureAnnouncement(null));
    };
  }

  postFeatureAnnouncementSeen(announcementId: string): Thunk<Promise<unknown>> {
    return async (dispatch) => {
      const end = beginMarkingAsSeen(announcementId);
      try {
        // The endpoint is spelled like this.
        return await dispatch(this.POST(`/user/feaure-announcement/${pathSegment(announcementId)}`, {}));
      } finally {
        end();
      }
    };
  }
}
