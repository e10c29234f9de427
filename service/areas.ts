import type { Area } from './area.ts';
import { activity } from './areas/activity.ts';
import { banks } from './areas/banks.ts';
import { cash } from './areas/cash.ts';
import { catalogue } from './areas/catalogue.ts';
import { funding } from './areas/funding.ts';
import { holdings } from './areas/holdings.ts';
import { home } from './areas/home.ts';
import { mfa } from './areas/mfa.ts';
import { movements } from './areas/movements.ts';
import { onboarding } from './areas/onboarding.ts';
import { portfolio } from './areas/portfolio.ts';
import { receipts } from './areas/receipts.ts';
import { recurring } from './areas/recurring.ts';
import { retirement } from './areas/retirement.ts';
import { settings } from './areas/settings.ts';
import { signIn } from './areas/signIn.ts';
import { standing } from './areas/standing.ts';
import { startUp } from './areas/startUp.ts';
import { strategy } from './areas/strategy.ts';
import { user } from './areas/user.ts';

/** Each area brings its resolvers and routes; a field or a route has one owner. */
export const areas: Area[] = [
  activity,
  banks,
  cash,
  catalogue,
  funding,
  holdings,
  home,
  mfa,
  movements,
  onboarding,
  portfolio,
  receipts,
  recurring,
  retirement,
  settings,
  signIn,
  standing,
  startUp,
  strategy,
  user,
];
