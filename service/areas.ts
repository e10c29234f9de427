import type { Area } from './area.ts';
import { home } from './areas/home.ts';
import { movements } from './areas/movements.ts';
import { mfa } from './areas/mfa.ts';
import { catalogue } from './areas/catalogue.ts';
import { portfolio } from './areas/portfolio.ts';
import { signIn } from './areas/signIn.ts';
import { startUp } from './areas/startUp.ts';
import { user } from './areas/user.ts';

/** Each area brings its resolvers and routes; a field or a route has one owner. */
export const areas: Area[] = [startUp, signIn, mfa, user, catalogue, portfolio, home, movements];
