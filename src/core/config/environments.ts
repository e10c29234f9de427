import { localService } from '../../platform/localService';
import { settings } from './settings';

type Keys = (typeof settings.keys)['production'];

export interface EnvironmentConfig extends Keys {
  /** Scheme and host of the API, without a trailing slash. */
  baseUrl: string;
  /** Empty when no socket should be opened. */
  socketUrl: string;
  /** Host of the in-app web pages and their cookie. */
  webClientUrl: string;
  appId: string;
  env: 'prod' | 'sand' | 'dev';
  /** True for builds that run inside the UI-test service. */
  INSIDE_WALDO: boolean;
  FULLSTORY_ORG_ID: string;
  BRANCH_API_KEY: string;
  ITERATE_SDK_KEY: string;
}

const { services, appId, FULLSTORY_ORG_ID, BRANCH_API_KEY, ITERATE_SDK_KEY } = settings;
const common = { appId, FULLSTORY_ORG_ID, BRANCH_API_KEY, ITERATE_SDK_KEY, INSIDE_WALDO: false };
const production = { ...common, ...settings.keys.production };
const staging = { ...common, ...settings.keys.staging };

const at = (api: string, webClientUrl: string) => ({
  baseUrl: api,
  socketUrl: api.replace(/^http/, 'ws'),
  webClientUrl,
});
const local = { ...at(localService.api, localService.webClient), env: 'dev' } as const;

export const environments = {
  waldo: { ...staging, ...at(services.staging, services.previewWebClient), env: 'prod', INSIDE_WALDO: true },
  sand: { ...staging, ...at(services.sandbox, services.previewWebClient), env: 'sand' },
  staging: { ...staging, ...at(services.staging, services.previewWebClient), env: 'sand' },
  prod: { ...production, ...at(services.production, services.webClient), env: 'prod' },
  'local-staging': { ...staging, ...local },
  'local-prod': { ...production, ...local },
} satisfies Record<string, EnvironmentConfig>;

type EnvironmentName = keyof typeof environments;

export const getIsValidJsVelorEnv = (name: string): name is EnvironmentName => Object.hasOwn(environments, name);

const isKey = (field: string) => /_KEY(_|$)/.test(field);

export const getConfig = (name: string): EnvironmentConfig => {
  let chosen: EnvironmentName = 'prod';
  if (getIsValidJsVelorEnv(name)) chosen = name;
  else {
    console.error(
      `Init: No config found for "jsVelorEnv" set in app.config. Got: "${name}", expected one of ${Object.keys(environments).join(',')}. Falling back to "prod".`,
    );
  }
  const config = environments[chosen];
  console.info(
    `Init: Using config for: ${chosen}:`,
    Object.fromEntries(Object.entries(config).filter(([field]) => !isKey(field))),
  );
  return config;
};
