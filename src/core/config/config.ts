import { localService } from '../../platform/localService';
import { getConfig } from './environments';
import { jsVelorEnv, settings } from './settings';

/** The environment that this build talks to. */
export const config = getConfig(jsVelorEnv);

export const {
  env,
  baseUrl,
  INSIDE_WALDO,
  SEGMENT_IOS_WRITE_KEY,
  SEGMENT_ANDROID_WRITE_KEY,
  KUSTOMER_API_KEY,
  KUSTOMER_BRAND_ID,
  ITERATE_SDK_KEY,
} = config;

export const { appStoreId: IOS_APP_ID, APPSFLYER_DEV_KEY, sentryDsn } = settings;

/** Where logs and error reports are filed. Runs of UI tests stay out of "prod". */
export const LOGGER_ENV = env === 'prod' && INSIDE_WALDO ? 'sand' : env;
export const SENTRY_ENV = LOGGER_ENV;

/** Set to true to see the borders of a few layout containers. */
export const SHOW_DEBUG_BORDERS = false;

export const webViewConfig = { authCookieName: 'VELOR_CLIENT', host: config.webClientUrl };

// The local service also stands in for the hosts of pictures and documents.
const isLocal = baseUrl === localService.api;
export const contentUrl = isLocal ? baseUrl : settings.services.content;
export const documentsUrl = isLocal ? baseUrl : settings.services.documents;
