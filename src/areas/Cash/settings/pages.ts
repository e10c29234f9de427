/*
 * Offers the settings page under the route name YieldboxSettings.
 */
import { YieldboxSettings } from './YieldboxSettings';

export const pages = { YieldboxSettings };
