import type { Feature } from '../navigation/feature';
import { account } from '../screens/Account/feature';
import { home } from '../screens/Home/feature';
import { lock } from '../screens/Lock/feature';
import { signIn } from '../screens/Login/feature';
import { introTour } from '../screens/MagicMoment/feature';
import { notBuilt } from './notBuilt/features';
import { core } from './core';
import { shell } from './shell';

/** Everything the app consists of. */
export const features: Feature[] = [core, shell, signIn, lock, home, introTour, account, ...notBuilt];
