import type { BaseState } from '../store/Base';
import { logFailure } from '../store/logFailure';
import { NavBase, navInitialState } from '../store/NavBase';
import type { Thunk } from '../store/types';
import { admin } from './admin';

declare module '../store/types' {
  interface StoreState {
    accountAdmin: BaseState;
  }
}

/** The pages of the Account tab. It keeps no data of its own. */
export class AccountAdmin extends NavBase {
  readonly defaultState = navInitialState;

  protected override reduce(state: BaseState) {
    return state;
  }

  gotoAdmin(): Thunk {
    return (dispatch) => {
      void logFailure(dispatch(admin.fetchProfiles()));
      dispatch(this.go('AccountAdmin'));
    };
  }

  gotoDefault() {
    return this.go('AccountDefault');
  }

  gotoRewards() {
    return this.go('AccountRewards');
  }

  gotoSecurity() {
    return this.go('AccountSecurity');
  }

  gotoTransfers() {
    return this.go('AccountTransfer');
  }

  gotoChangePassword() {
    return this.go('AccountChangePassword');
  }

  gotoPushNotifications(notificationGroupId?: string) {
    return this.go('AccountPushNotifications', { notificationGroupId }, { push: true });
  }
}

export const accountAdmin = new AccountAdmin(
  'accountAdmin',
  'SET_ACCOUNT_ADMIN_STATE',
  'RESET_ACCOUNT_ADMIN_STATE',
  'SET_ACCOUNT_ADMIN_NETWORK',
);
