import type { StoreState } from '../core/store/types';
import type { NavigationArea } from '../navigation/area';
import { mergeByName } from '../navigation/mergeByName';

/** Order of the older slices in the store. No code relies on it: newer slices come last, and need no entry. */
const order: (keyof StoreState)[] = [
  'accountAdmin',
  'accounts',
  'accountRequest',
  'accountBalance',
  'address',
  'appState',
  'automaticDeposits',
  'bank',
  'biometrics',
  'closeAccount',
  'content',
  'contentEngagement',
  'createPin',
  'cta',
  'phoneVerification',
  'help',
  'login',
  'microLink',
  'microVerify',
  'nav',
  'onboard',
  'openAccount',
  'pin',
  'plaidLink',
  'profile',
  'referrals',
  'quote',
  'riskProfile',
  'admin',
  'user',
  'withdrawal',
  'strategyReport',
  'strategy',
  'gifts',
  'mivoLikes',
  'onboardV2',
  'fundingV3',
  'levelfills',
];

/** Reducers of all areas by name. */
export const slicesInOrder = (areas: Pick<NavigationArea, 'name' | 'slices'>[]) => {
  const reducers = mergeByName('slice', areas, ({ slices }) => slices);
  return Object.fromEntries([...order, ...Object.keys(reducers)].map((name) => [name, reducers[name]]));
};
