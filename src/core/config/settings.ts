import Constants from 'expo-constants';

import type { Settings } from '../../../settings.config';

const extra = Constants.expoConfig?.extra as { settings: Settings; jsVelorEnv: string };

/** What this build was given: see docs/settings.md. */
export const settings = extra.settings;
export const jsVelorEnv = extra.jsVelorEnv;
