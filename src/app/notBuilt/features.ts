import type { Feature } from '../../navigation/feature';
import { activity } from './activity';
import { announcements } from './announcements';
import { banks } from './banks';
import { cash } from './cash';
import { content } from './content';
import { fees } from './fees';
import { funding } from './funding';
import { holdings } from './holdings';
import { offerings } from './offerings';
import { onboarding } from './onboarding';
import { performance } from './performance';
import { referrals } from './referrals';
import { retirement } from './retirement';
import { settings } from './settings';
import { strategy } from './strategy';
import { support } from './support';
import { tour } from './tour';
import { withdrawals } from './withdrawals';

/** What stands in for the areas, or the parts of them, that are not built yet. */
export const notBuilt: Feature[] = [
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
  tour,
  withdrawals,
];
