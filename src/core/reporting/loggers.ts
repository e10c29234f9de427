import { Logger } from './Logger';

const named = (name: string, mute = false) => Logger.createLogger({ name, mute });

export const generalLogger = named('General');
export const socketLogger = named('Socket', true);
export const launchLogger = named('Launch');
export const appStateLogger = named('AppState');
export const analyticsLogger = named('Analytics');
export const otaLogger = named('[OTA]');
export const videoV2Logger = named('VideoV2');
export const yirLogger = named('YIR');
export const plaidLinkLogger = named('PlaidLink');
export const localAuthLogger = named('LocalAuth');
export const velorShareLogger = named('VelorShare');
export const navLogger = named('Navigation');
export const branchLogger = named('Branch');
export const deepLinkLogger = named('DeepLinks');
export const giftsLogger = named('Gifts');
export const featureFlagsLogger = named('FeatureFlags');
export const attributionLogger = named('Attribution');
export const graphQLLogger = named('GraphQL');
export const idvDovUploadsLogger = named('IDVDocUploads');
export const appStartMetricLogger = named('AppStartMetric');
export const bankLinkingLogger = named('BankLinking');
export const holdingsHubLogger = named('HoldingsHub');
