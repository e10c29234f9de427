import type { Area } from './area.ts';
import { mfa } from './areas/mfa.ts';
import { signIn } from './areas/signIn.ts';
import { startUp } from './areas/startUp.ts';
import { user } from './areas/user.ts';

/** Each area brings its resolvers and routes; a field or a route has one owner. */
export const areas: Area[] = [startUp, signIn, mfa, user];
