import Constants from 'expo-constants';

import type { Settings } from '../../../settings.config';
import { builtInConfig } from '../../platform/builtInConfig';

type Extra = { settings: Settings; jsVelorEnv: string };

// An update over the air may come without them: what the build was made with then holds.
const extra = (Constants.expoConfig?.extra ?? builtInConfig()?.extra) as Extra;

/** What this build was given: see docs/settings.md. */
export const settings = extra.settings;
export const jsVelorEnv = extra.jsVelorEnv;
