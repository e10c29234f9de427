import { accountAdmin } from '../../core/accounts/accountAdmin';
import { admin } from '../../core/accounts/admin';
import { goto } from '../../core/navigation/commands';
import { gotoAccountTab } from '../../core/navigation/places';
import { enablePush } from '../../core/ports';
import { deepLinkLogger } from '../../core/reporting/loggers';
import type { Thunk } from '../../core/store/types';
import type { AddressFields } from '../../core/validation/useAddress';
import { lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { closeChat } from '../Support/shared/chat';
import { closeAccountScreens, reducer as closeAccount } from './closing/closeAccountState';
import { help, profile } from './slices';

const later = lazyFrom(() => import('./later'));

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
] as const;

const loadPages = later('pages');

const closingPages = lazyScreens(later('closingPages'), closeAccountScreens);

const gotoFinancialProfile: Thunk<Promise<void>> = async (dispatch, getState) => {
  try {
    if (!admin.getProfiles(getState()).length) await dispatch(admin.cleanFetchProfiles());
    dispatch(admin.setCurrentProfile(admin.getFinancialProfile(getState()), true));
  } catch (error) {
    deepLinkLogger.info('Cannot navigate to Financial profile:', error);
    dispatch(goto('AccountAdmin'));
  }
};

const tryFinancialProfile: LinkMatcher = ({ route }) => {
  const [area, page, further] = segments(route);
  return area === 'account' && page === 'financial-profile' && further === undefined ? gotoFinancialProfile : null;
};

const tryAccount: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'account' && page === undefined ? gotoAccountTab() : null;
};

const tryTransfers: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'transfers' ? accountAdmin.gotoTransfers() : null;

const gotoPushNotifications: Thunk<Promise<void>> = async (dispatch) => {
  dispatch(goto('AccountPushNotifications'));
  await dispatch(closeChat());
};

const tryPushNotificationSettings: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'push-notification-settings' ? gotoPushNotifications : null;

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof accountTabScreens>, WithoutParams<typeof closeAccountScreens> {
    AccountPushNotifications: { notificationGroupId?: string };
    'Admin/Edit/Address': { address?: AddressFields };
    /** Set once the email was changed: the page then shows how to confirm it. */
    'Admin/Edit/Email': { changedTo?: string };
    ConfirmExistingAssets: { field: string; accountId: string; onComplete?: () => void };
  }
}

export const settings: Area = {
  name: 'Settings',
  slices: {
    closeAccount,
    help: help.reducer,
    profile: profile.reducer,
  },
  routes: {
    account: lazyScreens(loadPages, [...accountTabScreens, 'RiskProfileEditField']),
    signedIn: {
      ...closingPages,
      // No swiping back: a closed account can't be reopened.
      'close/success': { screen: closingPages['close/success']!, navigationOptions: { gestureEnabled: false } },
      ...lazyScreens(loadPages, ['ConfirmExistingAssets']),
    },
  },
  badges: { Account: ['docs-required'] },
  links: { 8: tryFinancialProfile, 23: tryAccount, 24: tryTransfers, 32: tryPushNotificationSettings },
  fillPorts: () => enablePush.fill(async () => (await later('pushPermission')()).enable()),
};
