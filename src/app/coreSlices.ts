import { accountAdmin } from '../core/accounts/accountAdmin';
import { admin } from '../core/accounts/admin';
import { reducer as accounts } from '../core/accounts/currentState';
import { strategyReport } from '../core/accounts/strategyReport';
import { reducer as appState } from '../core/appState/state';
import { reducer as biometrics } from '../core/signIn/biometrics';
import { loginSlice } from '../core/signIn/loginState';
import { reducer as pin } from '../core/signIn/pin';
import { user } from '../core/user/user';
import type { Area } from '../areas/area';

/** Store slices that every area uses. */
export const coreSlices: Area = {
  name: 'app/coreSlices',
  slices: {
    accountAdmin: { at: 1, reducer: accountAdmin.reducer },
    accounts: { at: 2, reducer: accounts },
    appState: { at: 6, reducer: appState },
    biometrics: { at: 9, reducer: biometrics },
    login: { at: 17, reducer: loginSlice.reducer },
    pin: { at: 23, reducer: pin },
    admin: { at: 29, reducer: admin.reducer },
    user: { at: 30, reducer: user.reducer },
    strategyReport: { at: 32, reducer: strategyReport.reducer },
  },
};
