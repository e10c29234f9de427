import { lazyScreen } from '../../navigation/lazyScreen';
import { AccountAdmin } from './AccountAdmin';
import { AccountLanding } from './AccountLanding';
import { AccountSecurity } from './AccountSecurity';
import { AccountTransfers } from './AccountTransfers';
import { ChangePassword } from './ChangePassword';
import { Default } from './DefaultAccount';
import { HelpLanding } from './HelpLanding';
import { ProfileList } from './profile/ProfileList';
import { Rewards } from './Rewards';

/** The pages that the menu opens are loaded together with it. */
export const pages = {
  AccountLanding,
  AccountAdmin,
  AccountDefault: Default,
  AccountRewards: Rewards,
  AccountSecurity,
  AccountChangePassword: ChangePassword,
  AccountTransfer: AccountTransfers,
  Help: HelpLanding,
  ProfileLanding: ProfileList,
  'Admin/Profiles': ProfileList,
  'Admin/Profile': lazyScreen(() => import('./profile/ProfileView'), 'ProfileView'),
  'Admin/Edit/Address': lazyScreen(() => import('./profile/edit/EditAddress'), 'EditAddress'),
  'Admin/Edit/Email': lazyScreen(() => import('./profile/edit/EditEmail'), 'EditEmail'),
  'Admin/Edit/Phone': lazyScreen(() => import('./profile/edit/EditPhoneNumber'), 'EditPhoneNumber'),
  'Admin/Edit/PreferredName': lazyScreen(() => import('./profile/edit/EditPreferredName'), 'EditPreferredName'),
  'Admin/Documents': lazyScreen(() => import('./documents/Documents'), 'Documents'),
  'Admin/Documents/Confirms': lazyScreen(() => import('./documents/documentPages'), 'Confirms'),
  'Admin/Documents/Statements': lazyScreen(() => import('./documents/documentPages'), 'Statements'),
  'Admin/Documents/TaxDocuments': lazyScreen(() => import('./documents/documentPages'), 'TaxDocuments'),
  'Admin/Documents/SharedDocuments': lazyScreen(() => import('./documents/documentPages'), 'SharedDocuments'),
  'Admin/Documents/Legal': lazyScreen(() => import('./documents/Legal'), 'Legal'),
  'Admin/Transactions/List': lazyScreen(() => import('./history/TransactionList'), 'TransactionList'),
  'Admin/Transactions/IRA/Contributions': lazyScreen(() => import('./history/IRAContributions'), 'IRAContributions'),
  AccountPushNotifications: lazyScreen(() => import('./notifications/PushNotifications'), 'PushNotificationsScreen'),
  RiskProfileEditField: lazyScreen(() => import('./profile/financial/RiskProfileEditField'), 'RiskProfileEditField'),
  ConfirmExistingAssets: lazyScreen(() => import('./profile/financial/RiskProfileEditField'), 'RiskProfileEditField'),
};
