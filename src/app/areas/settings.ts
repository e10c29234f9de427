import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const accountTabScreens = [
  'AccountAdmin',
  'AccountChangePassword',
  'AccountDefault',
  'AccountLanding',
  'AccountPushNotifications',
  'AccountRewards',
  'AccountSecurity',
  'AccountTransfer',
  'Admin/Documents',
  'Admin/Documents/Confirms',
  'Admin/Documents/Statements',
  'Admin/Documents/Legal',
  'Admin/Documents/TaxDocuments',
  'Admin/Documents/SharedDocuments',
  'Admin/Edit/Address',
  'Admin/Edit/Email',
  'Admin/Edit/Phone',
  'Admin/Edit/PreferredName',
  'Admin/Transactions/List',
  'Admin/Transactions/IRA/Contributions',
  'Admin/Profiles',
  'Admin/Profile',
  'Help',
  'ProfileLanding',
];

const closeAccountScreens = [
  'close/account',
  'close/concierge',
  'close/confirm',
  'close/early',
  'close/error',
  'close/ira-reason',
  'close/reason',
  'close/select',
  'close/start',
  'close/success',
];

const confirmAssetsScreens = ['ConfirmExistingAssets'];

export const settings: Feature = {
  slices: { closeAccount: notBuiltSlice(10), help: notBuiltSlice(16), profile: notBuiltSlice(25) },
  routes: {
    account: notBuiltPages([...accountTabScreens, 'RiskProfileEditField']),
    signedIn: { 3: notBuiltPages(closeAccountScreens), 16: notBuiltPages(confirmAssetsScreens) },
  },
  routeNames: { signedIn: { 1: accountTabScreens, 4: closeAccountScreens, 16: confirmAssetsScreens } },
  badges: { Account: ['docs-required'] },
};
