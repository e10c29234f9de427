import { getTimeZone } from '../platform/locale';
import { os } from '../platform/os';
import { env } from './config/config';
import { version } from './config/version';
import { generalLogger } from './reporting/loggers';

interface VelorAppInfo {
  storeVersion: string | null;
  appVersion: string | null;
  platform: string | null;
  timeZone: string | null;
}

const patches = { prod: 2, sand: 1, dev: 0 };

export const getPatch = (environment: keyof typeof patches) => patches[environment];

export const getVersions = ({ native, ota }: typeof version, patch: number) => ({
  storeVersion: `${native}.0.${patch}`,
  appVersion: `${native}.${ota}.${patch}`,
});

const versions = getVersions(version, getPatch(env));

const getAppInfo = () => ({ ...versions, platform: os, timeZone: getTimeZone() });

export const getVelorAppInfo = (): VelorAppInfo => {
  try {
    return getAppInfo();
  } catch (error) {
    generalLogger.debug('General', 'Error determining login app info', error);
    return { storeVersion: null, appVersion: null, platform: null, timeZone: null };
  }
};

export const getVelorAppInfoHeaders = (): Record<string, string> => {
  const { storeVersion, appVersion, platform, timeZone } = getVelorAppInfo();
  return {
    'Velor-Store-Version': storeVersion ?? '',
    'Velor-App-Version': appVersion ?? '',
    'Velor-Platform': platform ?? '',
    'Velor-Time-Zone': timeZone ?? '',
    'Velor-Target-Service': 'investor-api',
  };
};
