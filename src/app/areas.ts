import { activity } from '../areas/Activity/area';
import { announcements } from '../areas/Announcements/area';
import type { Area } from '../areas/area';
import { banks } from '../areas/Banks/area';
import { cash } from '../areas/Cash/area';
import { content } from '../areas/Content/area';
import { fees } from '../areas/Fees/area';
import { funding } from '../areas/Funding/area';
import { holdings } from '../areas/Holdings/area';
import { home } from '../areas/Home/area';
import { lock } from '../areas/Lock/area';
import { login } from '../areas/Login/area';
import { offerings } from '../areas/Offerings/area';
import { onboarding } from '../areas/Onboarding/area';
import { performance } from '../areas/Performance/area';
import { referrals } from '../areas/Referrals/area';
import { retirement } from '../areas/Retirement/area';
import { settings } from '../areas/Settings/area';
import { strategy } from '../areas/Strategy/area';
import { support } from '../areas/Support/area';
import { videoTour } from '../areas/VideoTour/area';
import { withdrawals } from '../areas/Withdrawals/area';
import { coreSlices } from './coreSlices';
import { shell } from './shell';

/** All areas of the app. */
export const areas: Area[] = [
  coreSlices,
  shell,
  login,
  lock,
  home,
  activity,
  announcements,
  banks,
  cash,
  content,
  fees,
  funding,
  holdings,
  offerings,
  onboarding,
  performance,
  referrals,
  retirement,
  settings,
  strategy,
  support,
  videoTour,
  withdrawals,
];
