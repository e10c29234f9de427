import { reducer as accounts } from '../core/accounts/currentState';
import { reducer as mivoLikes } from '../core/accounts/mivoLikes';
import { strategyReport } from '../core/accounts/strategyReport';
import type { Feature } from '../navigation/feature';
import { notBuiltSlice } from './NotBuiltPage';

/** The part of the store that every area reads. */
export const core: Feature = {
  slices: {
    accountAdmin: notBuiltSlice(1),
    accounts: { at: 2, reducer: accounts },
    appState: notBuiltSlice(6),
    biometrics: notBuiltSlice(9),
    login: notBuiltSlice(17),
    pin: notBuiltSlice(23),
    admin: notBuiltSlice(29),
    user: notBuiltSlice(30),
    strategyReport: { at: 32, reducer: strategyReport.reducer },
    mivoLikes: { at: 35, reducer: mivoLikes },
  },
};
