import Constants from 'expo-constants';

import type { Settings } from '../../../settings.config';
import { builtInConfig } from '../../platform/builtInConfig';

type Extra = { settings: Settings; jsVelorEnv: string };

// An over-the-air update may have no settings: fall back to the ones built into the app.
const extra = (Constants.expoConfig?.extra ?? builtInConfig()?.extra) as Extra;

/** Build settings: see docs/settings.md. */
export const settings = extra.settings;
export const jsVelorEnv = extra.jsVelorEnv;
