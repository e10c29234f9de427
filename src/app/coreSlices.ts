import type { Area } from '../areas/area';
import { accountAdmin } from '../core/accounts/accountAdmin';
import { admin } from '../core/accounts/admin';
import { reducer as accounts } from '../core/accounts/currentState';
import { strategyReport } from '../core/accounts/strategyReport';
import { reducer as appState } from '../core/appState/state';
import { reducer as biometrics } from '../core/signIn/biometrics';
import { loginSlice } from '../core/signIn/loginState';
import { reducer as pin } from '../core/signIn/pin';
import { user } from '../core/user/user';

/** Store slices that every area uses. */
export const coreSlices: Area = {
  name: 'app/coreSlices',
  slices: {
    accountAdmin: accountAdmin.reducer,
    accounts,
    appState,
    biometrics,
    login: loginSlice.reducer,
    pin,
    admin: admin.reducer,
    user: user.reducer,
    strategyReport: strategyReport.reducer,
  },
};
