import { readSettings } from '../../settings.config';
import * as locale from '../platform/locale';
import { getVelorAppInfoHeaders, getVersions } from './appInfo';

/** Configuration modules as loaded in a build for this environment. */
const build = (jsVelorEnv: string) => {
  let modules!: typeof import('./config/config') & typeof import('./appInfo');
  jest.isolateModules(() => {
    jest.doMock('./config/settings', () => ({ settings: readSettings(), jsVelorEnv }));
    modules = { ...require('./config/config'), ...require('./appInfo') };
  });
  const { config, env, baseUrl, LOGGER_ENV, getVelorAppInfo } = modules;
  return [env, LOGGER_ENV, getVelorAppInfo().appVersion, baseUrl.split('/')[2], config.KUSTOMER_API_KEY];
};

test.each([
  ['waldo', 'prod', 'sand', '276.0.2', 'api.staging.velorinvest.example', 'staging-chat'],
  ['sand', 'sand', 'sand', '276.0.1', 'api.sandbox.velorinvest.example', 'staging-chat'],
  ['staging', 'sand', 'sand', '276.0.1', 'api.staging.velorinvest.example', 'staging-chat'],
  ['prod', 'prod', 'prod', '276.0.2', 'api.velorinvest.example', 'production-chat'],
  ['local-staging', 'dev', 'dev', '276.0.0', 'localhost:3000', 'staging-chat'],
  ['local-prod', 'dev', 'dev', '276.0.0', 'localhost:3000', 'production-chat'],
])('a build for %s', (name, ...modules) => {
  expect(build(name)).toEqual(modules);
});

test('an unknown environment is logged and becomes production; no key is written to the console', () => {
  const complain = jest.spyOn(console, 'error').mockImplementation();
  const inform = jest.spyOn(console, 'info').mockImplementation();
  expect(build('constructor')[0]).toBe('prod');
  expect(complain.mock.calls).toEqual([
    [
      'Init: No config found for "jsVelorEnv" set in app.config. Got: "constructor", expected one of waldo,sand,staging,prod,local-staging,local-prod. Falling back to "prod".',
    ],
  ]);
  expect(JSON.stringify(inform.mock.calls)).toContain('Init: Using config for: prod:');
  expect(JSON.stringify(inform.mock.calls)).not.toMatch(/KEY/);
  jest.restoreAllMocks();
});

test('an over-the-air update changes the app version, not the store version', () => {
  expect(getVersions({ native: 276, ota: 3 }, 2)).toEqual({ storeVersion: '276.0.2', appVersion: '276.3.2' });
});

test('headers are still sent when the device has no time zone', () => {
  jest.spyOn(locale, 'getTimeZone').mockImplementation(() => {
    throw new Error('No locale');
  });
  expect(getVelorAppInfoHeaders()).toEqual({
    'Velor-Store-Version': '',
    'Velor-App-Version': '',
    'Velor-Platform': '',
    'Velor-Time-Zone': '',
    'Velor-Target-Service': 'investor-api',
  });
});
