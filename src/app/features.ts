import type { Feature } from '../navigation/feature';
import { account } from '../screens/Account/feature';
import { home } from '../screens/Home/feature';
import { lock } from '../screens/Lock/feature';
import { signIn } from '../screens/Login/feature';
import { activity } from './areas/activity';
import { announcements } from './areas/announcements';
import { banks } from './areas/banks';
import { cash } from './areas/cash';
import { content } from './areas/content';
import { fees } from './areas/fees';
import { funding } from './areas/funding';
import { holdings } from './areas/holdings';
import { offerings } from './areas/offerings';
import { onboarding } from './areas/onboarding';
import { performance } from './areas/performance';
import { referrals } from './areas/referrals';
import { retirement } from './areas/retirement';
import { settings } from './areas/settings';
import { strategy } from './areas/strategy';
import { tour } from './areas/tour';
import { withdrawals } from './areas/withdrawals';
import { core } from './core';
import { shell } from './shell';

/** Everything the app consists of. What comes from `areas/` holds an area's places until it is built. */
export const features: Feature[] = [
  core,
  shell,
  signIn,
  lock,
  home,
  strategy,
  performance,
  funding,
  onboarding,
  cash,
  banks,
  activity,
  withdrawals,
  retirement,
  holdings,
  offerings,
  content,
  tour,
  announcements,
  fees,
  referrals,
  settings,
  account,
];
